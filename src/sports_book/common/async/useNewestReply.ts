import { useNewestRequest } from './useNewestRequest';

/** Returns a function that awaits a safe request and gives its reply to `onReply`, unless a newer reply came first. */
export function useNewestReply<Reply>(onReply: (reply: Reply) => void) {
  const newest = useNewestRequest();

  return async <Result extends { readonly response: Reply | null }>(request: Promise<Result>) => {
    const accept = newest.beginLoad();
    const result = await request;
    if (result.response && accept()) onReply(result.response);
    return result;
  };
}
