/** The newest first. */
let subscriptions: readonly { readonly handler: () => boolean }[] = [];

function onKey({ key }: KeyboardEvent) {
  if (key === 'Escape') subscriptions.some(({ handler }) => handler());
}

/** On web, the Escape key simulates Android's back button. */
export function onBackButton(handler: () => boolean) {
  const subscription = { handler };
  subscriptions = [subscription, ...subscriptions];
  // Adding the same listener again has no effect.
  globalThis.document?.addEventListener('keydown', onKey);
  return () => {
    subscriptions = subscriptions.filter((other) => other !== subscription);
  };
}
