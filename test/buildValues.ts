import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** Replaces the build-time values in every test with those of .env.example. A test may change them. */
export const buildValues: Record<string, string | undefined> = {
  ...parseEnv(readFileSync(`${__dirname}/../.env.example`, 'utf8')),
};

export const buildValue = (name: string) => buildValues[name];
