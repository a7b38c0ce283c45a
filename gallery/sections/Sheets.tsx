import { type ComponentProps, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { renderRow, Rows, rowsOf } from '../Rows';
import { Specimen } from '../Specimen';

const { goldOpacity, purple } = AppTheme.colors;

interface Props extends ComponentProps<typeof ModalBase> {
  readonly label: string;
  readonly withFooter?: boolean;
}

function Opener({ label, withFooter, ...props }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const footer = <Button label="Got It" containerStyle={styles.footer} onPress={() => sheet.current?.hide()} />;
  return (
    <>
      <Button label={label} type="secondary" onPress={() => sheet.current?.show()} />
      <ModalBase ref={sheet} FooterComponent={withFooter && footer} {...props} />
    </>
  );
}

export const Sheets = () => (
  <Specimen title="ModalBase, ModalTopGradient">
    <Opener label="Short, with a gradient" containerStyle={styles.dark}>
      <ModalTopGradient
        gradientHeight={150}
        gradientColors={[goldOpacity(0.5), goldOpacity(0)]}
        borderGradientColors={[goldOpacity(0), goldOpacity(0.3)]}
      />
      <Text size={22} weight="bold" style={styles.title}>
        Free Coins
      </Text>
      <Rows count={4} />
    </Opener>
    <Opener label="Long, with a footer" withFooter>
      <Rows count={30} />
    </Opener>
    <Opener label="A list of its own" fullHeight hidePullItem>
      {(scrollProps) => <Animated.FlatList {...scrollProps} data={rowsOf('Row', 200)} renderItem={renderRow} />}
    </Opener>
    <Opener label="Closed only by its button" withFooter disableSwipe disableBackdropPress>
      <Rows count={2} />
    </Opener>
  </Specimen>
);

const styles = StyleSheet.create({
  dark: { backgroundColor: purple },
  title: { marginBottom: 15, textAlign: 'center' },
  footer: { marginTop: 10, marginHorizontal: 15 },
});
