import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { StatsSection } from '@/model/social/userStats';
import { TabFilter } from '@/ui/tabs/TabFilter';

import { StatisticsCard } from './StatisticsCard';
import { StatsSectionTitle } from './StatsSectionTitle';
import { Tile } from './Tile';

export function Section({ section }: { readonly section: StatsSection }) {
  if (section.type === 'statistics') return <StatisticsSection section={section} />;

  const tiles = section.cards.map((card, index) => <Tile key={index} card={card} />);
  return (
    <View>
      <StatsSectionTitle section={section} />
      {section.type === 'vertical' ? (
        <View style={[styles.cards, styles.wrapping]}>{tiles}</View>
      ) : (
        <ScrollView
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {tiles}
        </ScrollView>
      )}
    </View>
  );
}

function StatisticsSection({ section }: { readonly section: Extract<StatsSection, { type: 'statistics' }> }) {
  const { filters, data } = section;
  const [chosen, setChosen] = useState(filters[0]?.value);
  // A refresh may have removed the chosen filter.
  const filter = filters.find(({ value }) => value === chosen) ?? filters[0];
  if (!filter) return null;

  return (
    <View>
      <StatsSectionTitle section={section} />
      <TabFilter data={filters} selectedValue={filter} onPress={({ value }) => setChosen(value)} />
      <View style={styles.cards}>
        {data[filter.value]?.map((card, index) => (
          <StatisticsCard key={index} card={card} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, paddingHorizontal: 15 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
});
