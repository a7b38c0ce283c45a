export interface LogLine {
  readonly text: string;
  /** Its number in the device's store; none for a line that lives in memory only. */
  storedAs?: number;
}

const SNIPPET_LENGTH = 30000;
const MIN_SNIPPET_LINES = 4;
const SEPARATOR = '\r\n';

/** The lines that have not been uploaded yet, oldest first. */
export class LogUploaderMemoryStorage {
  protected pendingMessages: LogLine[] = [];

  /** Whole lines, up to the one that passes the snippet's length. */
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
