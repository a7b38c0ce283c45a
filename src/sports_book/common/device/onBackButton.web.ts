/** On web, the Escape key simulates Android's back button. */
export function onBackButton(handler: () => boolean) {
  const onKey = ({ key }: KeyboardEvent) => key === 'Escape' && handler();
  globalThis.document?.addEventListener('keydown', onKey);
  return () => globalThis.document?.removeEventListener('keydown', onKey);
}
