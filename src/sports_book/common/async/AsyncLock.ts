/** Runs tasks that share a name one at a time, in call order. */
export class AsyncLock {
  private readonly lastTasks = new Map<string, Promise<unknown>>();

  /** A failed task rejects only its own caller. Not reentrant: a task that awaits its own lock deadlocks. */
  acquire<T>(name: string, task: () => T | Promise<T>): Promise<T> {
    const result = (this.lastTasks.get(name) ?? Promise.resolve()).then(task);
    this.lastTasks.set(
      name,
      result.catch(() => undefined),
    );
    return result;
  }
}
