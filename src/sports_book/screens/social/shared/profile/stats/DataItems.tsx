import { Image } from 'expo-image';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { StatsDataItem } from '@/model/social/userStats';
import { AvatarImage } from '@/screens/social/shared/players/AvatarImage';
import { Text } from '@/ui/text/Text';

type ItemOf<Type> = Extract<StatsDataItem, { type: Type }>;

/** A large item shares the free width of its row; a small one takes only its own. */
const looks = {
  large: { cell: { flex: 1 }, valueSize: 16, pillHeight: 18, pillIcon: 12, pillTextSize: 8 },
  small: { cell: { flexShrink: 1 }, valueSize: 12, pillHeight: 14, pillIcon: 10, pillTextSize: 10 },
} as const;

interface Props {
  readonly items: readonly StatsDataItem[];
  /** The size of the values; a score brings its own. Small rows leave out images. */
  readonly size: keyof typeof looks;
  readonly scoreStyle?: ViewStyle;
}

/** The figures of a card, as the children of a row. */
export const DataItems = ({ items, size, scoreStyle }: Props) =>
  items.map((item, index) => {
    if (item.type === 'value') return <ValueDataItem key={index} item={item} size={size} />;
    if (item.type === 'score') return <ScoreDataItem key={index} item={item} style={scoreStyle} />;
    return (
      size === 'large' && (
        <AvatarImage
          key={index}
          size={32}
          rpmAvatarUri={item.url}
          bgColor={item.background_color}
          bgGradient={item.rpm_bg_gradient ?? undefined}
        />
      )
    );
  });

function ValueDataItem({ item, size }: { readonly item: ItemOf<'value'>; readonly size: Props['size'] }) {
  const { cell, valueSize } = looks[size];
  return (
    <View accessible style={[styles.cell, cell]}>
      <View style={styles.row}>
        {!!item.url && <Image source={{ uri: item.url }} contentFit="contain" style={styles.icon} />}
        <Text
          size={valueSize}
          weight="bold"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.shrinking, { lineHeight: valueSize + 2 }]}
        >
          {item.value}
        </Text>
      </View>
      <Label text={item.label} />
    </View>
  );
}

function ScoreDataItem({ item, style }: { readonly item: ItemOf<'score'>; readonly style?: ViewStyle }) {
  const { cell, pillHeight, pillIcon, pillTextSize } = looks[item.size];
  return (
    <View accessible style={[styles.cell, cell, style]}>
      <View style={[styles.row, styles.pill, { height: pillHeight }]}>
        <Image source={{ uri: item.url }} contentFit="contain" style={{ width: pillIcon, height: pillIcon }} />
        <Text size={pillTextSize} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.shrinking}>
          {item.score_name}
        </Text>
      </View>
      <Label text={item.label} />
    </View>
  );
}

const Label = ({ text }: { readonly text: string }) => (
  <Text size={10} color="secondaryParagraph">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  cell: { gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinking: { flexShrink: 1 },
  icon: { width: 14, height: 14 },
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 5,
    borderRadius: 20,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
});
