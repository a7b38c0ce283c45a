// A long run of the ticket's fault simulation: `COUNT=100000 SEED=7 npm run bench -- submits`.
import { spawnSync } from 'node:child_process';

const COUNT = process.env.COUNT ?? '10000';
const SEED = process.env.SEED ?? '1';

console.log(`\nSubmits: ${COUNT} presses with injected faults, seed ${SEED}`);
// The simulation needs Jest's simulated time and module mapping.
const { status } = spawnSync(process.execPath, ['node_modules/jest/bin/jest.js', '--runInBand', 'submitSimulation'], {
  stdio: 'inherit',
  env: { ...process.env, COUNT, SEED },
});
process.exitCode = status ?? 1;
