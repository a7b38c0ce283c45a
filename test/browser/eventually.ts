/** Retries `check` until it passes. At the deadline, the last failure is thrown. */
export async function eventually(check: () => unknown, deadline = Date.now() + 30_000): Promise<unknown> {
  try {
    return await check();
  } catch (failure) {
    if (Date.now() > deadline) throw failure;
    await new Promise((resolve) => setTimeout(resolve, 100));
    return eventually(check, deadline);
  }
}
