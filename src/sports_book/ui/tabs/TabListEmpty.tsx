import type { ListEmptyType } from '@/ui/status/emptyStates';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { useCollapsibleFrame } from './CollapsibleFrame';

/** The empty state of a `CollapsibleTabs` page. It sits high, because an open header pushes the middle out of sight. */
export function TabListEmpty({ type }: { readonly type: ListEmptyType }) {
  const { minHeight, paddingTop } = useCollapsibleFrame().contentStyle;
  const marginTop = 0.15 * (minHeight - paddingTop);
  return <ListEmpty type={type} containerStyle={{ flex: 0, flexBasis: 'auto', marginTop }} />;
}
