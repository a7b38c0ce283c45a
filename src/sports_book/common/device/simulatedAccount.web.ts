/** Simulates a provider's account chooser with a prompt that accepts any e-mail address. Null when cancelled. */
export function simulatedAccount(provider: string) {
  const email = window.prompt(`Sign in with ${provider} as`, 'sam.rivers@example.com')?.trim();
  if (!email) return null;
  const [givenName = null, familyName = null] = email.replace(/@.*/, '').split('.');
  return { id: `id-${email}`, token: `token-${email}`, email, givenName, familyName };
}
