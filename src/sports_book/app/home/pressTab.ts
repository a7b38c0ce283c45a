import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

type Tabs = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/**
 * Tells the tab's screen of the press: the focused one answers by scrolling to its top. Another tab opens, unless a
 * listener refuses; `onLeave` runs just before.
 */
export function pressTab({ state, navigation }: Tabs, index: number, onLeave: (toRouteName: string) => void) {
  const route = state.routes[index];
  if (!route) return;
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
  if (index === state.index || event.defaultPrevented) return;
  onLeave(route.name);
  navigation.navigate(route.name);
}
