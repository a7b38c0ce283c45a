export interface LogLine {
  readonly text: string;
  /** The line's number in device storage; undefined for a line that is only in memory. */
  storedAs?: number;
}

const SNIPPET_LENGTH = 30000;
const MIN_SNIPPET_LINES = 4;
const SEPARATOR = '\r\n';

/** The lines that have not been uploaded yet, oldest first. */
export class LogUploaderMemoryStorage {
  protected pendingMessages: LogLine[] = [];

  /** Returns whole lines, up to and including the one that exceeds `SNIPPET_LENGTH`. */
  getNextSnippetForUpload(): readonly [lineCount: number, text: string] {
    const lines: string[] = [];
    let length = -SEPARATOR.length;
    for (const { text } of this.pendingMessages) {
      lines.push(text);
      length += SEPARATOR.length + text.length;
      if (length > SNIPPET_LENGTH && lines.length >= MIN_SNIPPET_LINES) break;
    }
    return [lines.length, lines.join(SEPARATOR)];
  }

  append(text: string) {
    const line: LogLine = { text };
    this.pendingMessages.push(line);
    return line;
  }

  removeOldest(count: number) {
    return this.pendingMessages.splice(0, count);
  }
}
