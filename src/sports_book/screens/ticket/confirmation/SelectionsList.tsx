import { memo } from 'react';
import { ScrollView } from 'react-native';

import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { CardSelectionsList } from '@/screens/social/shared/pick_card/CardSelectionsList';
import { AppUtils } from '@/store/AppUtils';

import { amountsOf } from './PickFooter';
import { SelectionDivider } from './SelectionDivider';

/** Lists every leg of the submitted picks, regardless of its channel. */
export const SelectionsList = memo(function SelectionsList({ picks }: { readonly picks: readonly Data__SB_Pick[] }) {
  return (
    <ScrollView
      testID="pickConfirmation.list"
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: AppUtils.deviceHeight / 2 }}
    >
      {picks.map((pick) => (
        <CardSelectionsList
          key={pick.id}
          selections={pick.selections}
          type={pick.type}
          currency={pick.currency}
          state={pick.state}
          coeff={pick.coeff}
          showsUnknownChannels
          afterEachLeg={<SelectionDivider {...amountsOf(pick)} />}
        />
      ))}
    </ScrollView>
  );
});
