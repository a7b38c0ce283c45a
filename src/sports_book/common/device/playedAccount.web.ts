/** The browser's prompt plays a provider's account chooser: any address will do. Null when it is cancelled. */
export function playedAccount(provider: string) {
  const email = window.prompt(`Sign in with ${provider} as`, 'sam.rivers@example.com')?.trim();
  if (!email) return null;
  const [givenName = null, familyName = null] = email.replace(/@.*/, '').split('.');
  return { id: `id-${email}`, token: `token-${email}`, email, givenName, familyName };
}
