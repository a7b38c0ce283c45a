import { useMemo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Constants } from '@/common/config/Constants';
import { impact } from '@/common/device/haptics';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Icon } from '@/ui/icons/Icon';

import { MarkedText } from './MarkedText';

interface Props {
  readonly selection: Data__SB_ShoppingCartProposalItem;
}

/** The leg's line and odds and the trash icon are one touch area, which removes the leg. */
export function SelectionCoeffContainer({ selection }: Props) {
  const selectCoeff = useMemo(() => SportsBookSelectors.makeSelectionCoeffConfig(selection), [selection]);
  const { coeff, isChanged } = useSelector(selectCoeff);
  const label = [`Remove ${selection.t_141_selection_name}`, coeff, isChanged && 'changed'].filter(Boolean).join(', ');

  const remove = () => {
    impact('medium');
    CoreUpdateCartItemAction.dispatchRemoveCartItem(selection);
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={Constants.hitSlops.medium}
      onPress={remove}
      style={styles.area}
    >
      {!!coeff && <MarkedText text={coeff} isChanged={isChanged} />}
      <Icon iconName="trash" size={15} color="secondaryParagraph" />
    </Pressable>
  );
}

const styles = StyleSheet.create({ area: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
