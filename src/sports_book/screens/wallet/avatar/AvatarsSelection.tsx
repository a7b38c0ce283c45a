import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppTheme } from '@/common/AppTheme';
import type { RPMAvatar } from '@/model/social/users';
import { RPMFullBodyAvatar } from '@/screens/social/shared/players/RPMFullBodyAvatar';
import { AppUtils } from '@/store/AppUtils';
import { GradientIcon } from '@/ui/icons/GradientIcon';

export interface AvatarsSelectionHandle {
  /** Returns to the first avatar. */
  resetScroll(): void;
}

interface Props {
  readonly ref?: Ref<AvatarsSelectionHandle>;
  readonly avatars: readonly RPMAvatar[];
  readonly index: number;
  readonly onIndexChange: (index: number) => void;
}

/** The user's avatars, one per page. */
export function AvatarsSelection({ ref, avatars, index, onIndexChange }: Props) {
  const width = AppUtils.deviceWidth;
  const list = useRef<FlatList<RPMAvatar>>(null);
  // In a browser, the pages of a paged list do not stretch to its height.
  const [height, setHeight] = useState(0);
  const reportedPage = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const page = Math.round(contentOffset.x / width);
    if (page === reportedPage.get()) return;
    reportedPage.set(page);
    scheduleOnRN(onIndexChange, page);
  });

  const scrollTo = (page: number) => list.current?.scrollToOffset({ offset: page * width, animated: true });
  useImperativeHandle(ref, () => ({
    resetScroll() {
      // A list that another screen still covers may not report its scroll.
      reportedPage.set(0);
      onIndexChange(0);
      scrollTo(0);
    },
  }));

  return (
    <View style={styles.box} onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
      <Animated.FlatList
        ref={list}
        testID="AvatarsSelection"
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        data={avatars}
        extraData={height}
        keyExtractor={(avatar) => avatar.avatar_url}
        getItemLayout={(_, page) => ({ index: page, length: width, offset: page * width })}
        renderItem={({ item, index: page }) => (
          <View
            accessible
            role="img"
            aria-label={`Avatar ${page + 1} of ${avatars.length}`}
            style={[styles.page, { width, height }]}
          >
            <RPMFullBodyAvatar avatar={item.rpm_avatar_full_body} />
          </View>
        )}
        scrollEventThrottle={16}
        onScroll={onScroll}
      />
      <Arrow type="left" isDisabled={index <= 0} onPress={() => scrollTo(index - 1)} />
      <Arrow type="right" isDisabled={index >= avatars.length - 1} onPress={() => scrollTo(index + 1)} />
    </View>
  );
}

interface ArrowProps {
  readonly type: 'left' | 'right';
  readonly isDisabled: boolean;
  readonly onPress: () => void;
}

const ARROW_SIZE = 80;

const Arrow = ({ type, isDisabled, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={type === 'left' ? 'Previous avatar' : 'Next avatar'}
    disabled={isDisabled}
    style={[styles.arrow, styles[type]]}
    onPress={onPress}
  >
    <View style={isDisabled && styles.disabled}>
      <GradientIcon iconName={`rpm-triangle-${type}`} size={ARROW_SIZE} gradient={AppTheme.iconGradients.purple} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  page: { paddingVertical: 10 },
  arrow: { position: 'absolute', top: '50%', marginTop: -ARROW_SIZE / 2 },
  left: { left: -8 },
  right: { right: -8 },
  disabled: { opacity: 0.2 },
});
