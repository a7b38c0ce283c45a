/** Runs the tasks of one name one after the other, in the order in which they were asked for. */
export class AsyncLock {
  private readonly lastTasks = new Map<string, Promise<unknown>>();

  /** A task's failure reaches its own caller only. A task that waits for its own lock waits for ever. */
  acquire<T>(name: string, task: () => T | Promise<T>): Promise<T> {
    const result = (this.lastTasks.get(name) ?? Promise.resolve()).then(task);
    this.lastTasks.set(
      name,
      result.catch(() => undefined),
    );
    return result;
  }
}
