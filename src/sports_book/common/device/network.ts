/** Asks the server to leave the connection open for the next poll. */
export const keepAliveHeaders: Record<string, string> = {
  'Keep-Alive': 'timeout=6, max=1000',
  Connection: 'keep-alive',
};

/** The origin that served the web app; undefined on phones. */
export const pageOrigin = (): string | undefined => undefined;
