import { AppUtilsCore } from '@/common/AppUtilsCore';
import { keyValueStore } from '@/common/device/keyValueStore';

import { type LogLine, LogUploaderMemoryStorage } from './LogUploaderMemoryStorage';

const LINE_PREFIX = 'LOG_ENTRY_DATA_PREFIX_';
const FIRST_ID = 'LOG_ENTRY_FIRST_ID';
const NEXT_ID = 'LOG_ENTRY_NEXT_ID';

const storedNumbers = () =>
  keyValueStore
    .getAllKeys()
    .flatMap((key) => (key.startsWith(LINE_PREFIX) ? Number(key.slice(LINE_PREFIX.length)) : []))
    .filter(Number.isInteger)
    .sort((a, b) => a - b);

/** Mirrors the queue to device storage. Uses `keyValueStore` directly because `PersistentStorage` swallows errors. */
export class LogUploaderPersistentStorage extends LogUploaderMemoryStorage {
  /** Undefined until the stored lines are read; writing a line before then could overwrite one of them. */
  private nextNumber: number | undefined;

  init() {
    this.noteFailure('storageInit', () => {
      const numbers = storedNumbers();
      const early = this.pendingMessages;
      const stored = numbers.flatMap((storedAs) => {
        const text = keyValueStore.getString(LINE_PREFIX + storedAs);
        return text ? { text, storedAs } : [];
      });
      this.pendingMessages = [...stored, ...early];
      this.nextNumber = (numbers.at(-1) ?? -1) + 1;
      for (const line of early) this.store(line);
    });
  }

  override append(text: string) {
    const line = super.append(text);
    this.noteFailure('storageAppend', () => this.store(line));
    return line;
  }

  override removeOldest(count: number) {
    const lines = super.removeOldest(count);
    const numbers = lines.flatMap(({ storedAs }) => storedAs ?? []);
    const last = numbers.at(-1);
    if (last === undefined) return lines;
    this.noteFailure('storageRemoveOldest', () => {
      for (const number of numbers) keyValueStore.remove(LINE_PREFIX + number);
      keyValueStore.set(FIRST_ID, String(last + 1));
    });
    return lines;
  }

  private store(line: LogLine) {
    if (this.nextNumber === undefined) return;
    keyValueStore.set(LINE_PREFIX + this.nextNumber, line.text);
    line.storedAs = this.nextNumber++;
    keyValueStore.set(NEXT_ID, String(this.nextNumber));
  }

  private noteFailure(step: string, access: () => void) {
    try {
      access();
    } catch (error) {
      const dump = AppUtilsCore.dump(error instanceof Error ? { name: error.name, message: error.message } : error);
      super.append(`saveErrorInMemory – debugPrefix: [${step}], message: [], error: [${dump}]`);
    }
  }
}
