import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';

import { transformSync } from '@babel/core';
import { build, type Plugin } from 'esbuild';

const FOLDER = 'dist/bench';
const HERMES_FOLDERS: Partial<Record<NodeJS.Platform, string>> = { linux: 'linux64', darwin: 'osx', win32: 'win64' };
const HERMES = `node_modules/hermes-engine-cli/${HERMES_FOLDERS[process.platform]}-bin/hermes`;

/** Syntax to transpile for the stand-alone Hermes, which is older than the one in the app. */
const LOWERED = ['classes', 'async-to-generator', 'destructuring', 'parameters', 'block-scoping'];

/** Neither engine has native modules, so device and UI libraries are replaced with a no-op mock. */
const withoutDevices: Plugin = {
  name: 'without-devices',
  setup(bundler) {
    bundler.onResolve({ filter: /^(react$|react-native|expo|@react-|@sentry)/ }, ({ path }) => ({
      path,
      namespace: 'inert',
    }));
    bundler.onLoad({ filter: /./, namespace: 'inert' }, () => ({
      contents: `
        const inert = new Proxy(function () {}, {
          get: (_, name) => (name === Symbol.toPrimitive ? () => 0 : inert),
          apply: () => inert,
          construct: () => inert,
        });
        module.exports = Object.create(inert);`,
    }));
  },
};

/** Bundles a program in release mode and runs it in Node.js, then in Hermes. Returns what each run reported. */
export async function runInEngines<Result>(entry: string): Promise<Record<'Node.js' | 'Hermes', Result>> {
  const bundle = `${FOLDER}/${basename(entry, '.ts')}`;
  mkdirSync(FOLDER, { recursive: true });
  const { outputFiles } = await build({
    entryPoints: [entry],
    bundle: true,
    write: false,
    target: 'es2020',
    // Compile class fields to assignments, as the app's own build does, rather than to `defineProperty` calls.
    tsconfigRaw: { compilerOptions: { useDefineForClassFields: false } },
    alias: { '@': './src/sports_book', '@test': './test' },
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    loader: { '.webp': 'empty', '.png': 'empty' },
    plugins: [withoutDevices],
  });
  const code = outputFiles.map((file) => file.text).join('');
  const lowered = transformSync(code, {
    configFile: false,
    babelrc: false,
    compact: false,
    plugins: LOWERED.map((name) => `@babel/plugin-transform-${name}`),
  });
  writeFileSync(`${bundle}.js`, code);
  writeFileSync(`${bundle}.hermes.js`, lowered?.code ?? '');

  const run = (program: string, ...options: string[]): Result =>
    JSON.parse(execFileSync(program, options, { encoding: 'utf8' }));
  return {
    'Node.js': run(process.execPath, '--expose-gc', `${bundle}.js`),
    Hermes: run(HERMES, '-O', '-w', `${bundle}.hermes.js`),
  };
}
