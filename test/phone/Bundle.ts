import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** A minified bundle and its source map. */
export class Bundle {
  readonly code: string;
  /** By module id. Metro numbers the modules in the order of the map's sources, starting at the entry file. */
  readonly paths: readonly string[];
  private readonly map: SourceMap;

  constructor(readonly file: string) {
    const payload = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
    const sources: string[] = payload.sources.map((path: string) => path.replace(/^[/\0]/, ''));
    this.code = readFileSync(file, 'utf8');
    this.paths = sources.slice(sources.indexOf('index.ts'));
    this.map = new SourceMap({ ...payload, sources, sourcesContent: [] });
  }

  /** Replaces the bundle positions in a stack trace with source files and lines. */
  symbolicate(stack: string) {
    return stack.replace(new RegExp(`${this.file}:(\\d+):(\\d+)`, 'g'), (position, line, column) => {
      const entry = this.map.findEntry(line - 1, column - 1);
      return 'originalSource' in entry ? `${entry.originalSource}:${entry.originalLine + 1}` : position;
    });
  }
}
