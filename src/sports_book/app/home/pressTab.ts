import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

type Tabs = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/**
 * Emits the tab press event, which makes the focused tab's screen scroll to the top. Any other tab is opened, unless a
 * listener prevents it; `onLeave` is called just before that.
 */
export function pressTab({ state, navigation }: Tabs, index: number, onLeave: (toRouteName: string) => void) {
  const route = state.routes[index];
  if (!route) return;
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
  if (index === state.index || event.defaultPrevented) return;
  onLeave(route.name);
  navigation.navigate(route.name);
}
