import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** Stands in for the build's values in every test: those of .env.example. A test may change them. */
export const buildValues: Record<string, string | undefined> = {
  ...parseEnv(readFileSync(`${__dirname}/../.env.example`, 'utf8')),
};

export const buildValue = (name: string) => buildValues[name];
