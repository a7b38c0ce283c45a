const CHUNK_BITS = 5;
const IN_CHUNK = (1 << CHUNK_BITS) - 1;

type Chunk<Value> = (Value | undefined)[];

/**
 * An immutable map whose updates copy only the changed chunks: the feed changes a few of thousands of odds a second.
 *
 * A key gets a slot number once, and all versions of a map share that numbering. Values are stored in chunks of 32
 * slots, so the proposals of one market, which arrive together, mostly share a chunk.
 */
export class ImmutableMap<Value> {
  private constructor(
    private slots: Map<string, number>,
    private chunks: Chunk<Value>[],
  ) {}

  static empty<Value>() {
    return new ImmutableMap<Value>(new Map(), []);
  }

  get(key: string): Value | undefined {
    const slot = this.slots.get(key);
    return slot === undefined ? undefined : this.chunks[slot >> CHUNK_BITS]?.[slot & IN_CHUNK];
  }

  /** In the order in which their keys were first set. */
  values(): Value[] {
    return this.chunks.flat().filter((value) => value !== undefined);
  }

  /** Starts a draft of the next version; this version is not modified. */
  draft(): MapDraft<Value> {
    // An empty map may be the store's initial value, which must not collect the keys of every session.
    const next = new ImmutableMap(this.chunks.length === 0 ? new Map() : this.slots, this.chunks);
    return {
      get: (key) => next.get(key),
      set: (key, value) => next.write(key, value, this.chunks),
      delete: (key) => next.write(key, undefined, this.chunks),
      finish: () => (next.chunks === this.chunks ? this : next),
    };
  }

  private write(key: string, value: Value | undefined, shared: readonly Chunk<Value>[]) {
    let slot = this.slots.get(key);
    if (slot === undefined) {
      if (value === undefined) return;
      this.slots.set(key, (slot = this.slots.size));
    }
    const index = slot >> CHUNK_BITS;
    let chunk = this.chunks[index];
    if (chunk?.[slot & IN_CHUNK] === value) return;

    if (this.chunks === shared) this.chunks = [...shared];
    if (chunk === undefined || chunk === shared[index]) this.chunks[index] = chunk = chunk ? [...chunk] : [];
    chunk[slot & IN_CHUNK] = value;
  }
}

export interface MapDraft<Value> {
  get(key: string): Value | undefined;
  set(key: string, value: Value): void;
  delete(key: string): void;
  /** Returns the new version, or the old one if nothing changed. Do not use the draft afterwards. */
  finish(): ImmutableMap<Value>;
}
