import { AppUtils } from '@/store/AppUtils';

/** Up to three players are all named; of more, only two. `names` must not be empty. They are marked as `<white>`. */
export function getSharedConnectionsText(total: number, names: readonly string[]) {
  const items = names.slice(0, total > 3 ? 2 : total).map((name) => `<white>${name}</white>`);
  const others = total - items.length;
  if (others > 0) items.push(`${others} ${AppUtils.pluraliseS(others, 'other')} you follow`);
  const last = items.pop();
  return items.length > 0 ? `Followed by ${items.join(', ')} and ${last}` : `Followed by ${last}`;
}
