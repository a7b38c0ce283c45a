/*
 * Edits the frame setting held by the surrounding context; the provider applies it to the app's
 * layout and stores it. The switch flips the flag, while the slider writes the height on each
 * change during a drag, so the frame and the middle percentage follow the thumb. The slider's own
 * `value` is a separate local state that catches up when the drag ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Slider } from '@/common/device/Slider';
import { SwitchToggle } from '@/screens/settings/dev_tools/SwitchToggle';
import { Title } from '@/screens/settings/dev_tools/Title';
import { Text } from '@/ui/text/Text';

import { FULL_HEIGHT, useDevDeviceHeight } from './DevDeviceHeightContextProvider';

/**
 * The lowest percentage the slider offers. With a step of 1 and a maximum of 100, the heights it
 * sets are whole percents from 50 to 100.
 */
const MIN_HEIGHT = 50;

/** Switches the frame and sets its height. Sizes that were computed at startup follow only after a reload. */
export function DeviceHeight() {
  // Outside the provider these setters do nothing and the height stays at 100, so the panel must
  // be rendered beneath it.
  const { enabled, setEnabled, height, setHeight } = useDevDeviceHeight();
  // Set only after a drag: setting the slider's value during one would make the thumb jump.
  const [position, setPosition] = useState(height);

  return (
    <>
      <View style={styles.heading}>
        <Title title="Device Height:" />
        <SwitchToggle
          testID="DeviceHeight.toggle"
          label="Device Height"
          isActive={enabled}
          onPress={() => setEnabled(!enabled)}
        />
      </View>
      <View style={styles.body}>
        <Text size={18} weight="bold">
          Important! Reload the app before testing!
        </Text>
        <View style={styles.scale}>
          <Text color="secondaryParagraph">{`${MIN_HEIGHT}%`}</Text>
          <Text weight="bold">{`${height}%`}</Text>
          <Text color="secondaryParagraph">{`${FULL_HEIGHT}%`}</Text>
        </View>
        <View style={styles.slider}>
          <Slider
            accessibilityLabel="Height in percent"
            value={position}
            minimumValue={MIN_HEIGHT}
            maximumValue={FULL_HEIGHT}
            step={1}
            thumbImage={require('@/assets/pictures/sliderThumb.png')}
            thumbSize={34}
            minimumTrackTintColor={AppTheme.colors.pink}
            maximumTrackTintColor={AppTheme.colors.lightGrey}
            onValueChange={setHeight}
            onSlidingComplete={setPosition}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginRight: 5 },
  body: { gap: 10, marginTop: 10, marginHorizontal: 5 },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
  slider: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 7 },
});
