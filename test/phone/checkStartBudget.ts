import assert from 'node:assert/strict';
import { writeFileSync } from 'node:fs';

import type { BootedPhone } from './bootPhone';

/** The script that may be evaluated before the first card shows. Raise it only for what the first screen needs. */
const BUDGET_BYTES = 2_400_000;

const kB = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;

/** Also lists the evaluated modules in a file, largest first. */
export function checkStartBudget(phone: BootedPhone) {
  const modules = phone.evaluatedModules().sort((one, other) => other.bytes - one.bytes);
  const total = modules.reduce((sum, { bytes }) => sum + bytes, 0);
  const file = `dist/${phone.platform}-script/start.txt`;
  writeFileSync(file, modules.map(({ path, bytes }) => `${bytes}\t${path}\n`).join(''));

  const summary = `The start evaluates ${kB(total)} of script, of ${kB(BUDGET_BYTES)} allowed; see ${file}.`;
  assert.ok(total <= BUDGET_BYTES, summary);
  console.log(`       ${summary}`);
}
