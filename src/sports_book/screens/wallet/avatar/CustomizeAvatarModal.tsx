/*
 * A sheet for choosing an avatar's pose, expression and background, with a live preview. Each
 * picker writes to local state, and the preview is derived from that state on every render: the
 * look goes into the image URL and the background name is resolved to a gradient. Nothing leaves
 * the sheet until the footer button hands the three choices to onSubmit.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { AvatarBackgroundGradient, RPMAvatar } from '@/model/social/users';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Button } from '@/ui/controls/Button';
import type { IconName } from '@/ui/icons/IconName';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { TabFilter } from '@/ui/tabs/TabFilter';

import { lookOf, withLook } from './avatarLook';
import { AvatarPreview } from './AvatarPreview';
import { BackgroundPicker, ExpressionPicker, PosePicker } from './pickers';

const icon = (iconName: IconName) => ({ type: 'local', iconName, size: 16 }) as const;

/**
 * The const assertion keeps the values as literals, from which the type of the tab state is
 * derived. A tab added here also needs its own picker branch in the modal's body.
 */
const tabs = [
  { value: 'pose', label: 'Pose', iconConfig: icon('rpm-pose-power-stance') },
  { value: 'expression', label: 'Expression', iconConfig: icon('rpm-expression-happy') },
  { value: 'background', label: 'Background', iconConfig: icon('rpm-background') },
] as const;

interface Props {
  readonly ref?: Ref<ModalHandle>;
  readonly avatar: RPMAvatar;
  readonly bgGradient?: AvatarBackgroundGradient | null;
  /**
   * The background is undefined when no gradient was given and the store had none at first render.
   */
  readonly onSubmit: (background: string | undefined, expression: string, pose: string) => void;
}

/** The choices survive closing the sheet. A new avatar record resets all but the background, which is the user's. */
export function CustomizeAvatarModal({ ref, avatar, bgGradient, onSubmit }: Props) {
  const gradients = useSelector(SocialSelectors.rpmBackgroundGradients);
  // The initial value is read on the first render alone, so a later change of bgGradient or of the
  // store's list does not move the selection.
  const [background, setBackground] = useState(bgGradient?.name ?? gradients[0]?.name);
  const [tab, setTab] = useState<(typeof tabs)[number]['value']>('pose');
  const [look, setLook] = useState(() => lookOf(avatar));
  const [lookOwner, setLookOwner] = useState(avatar);
  // Resetting during render lets React discard this pass and render again before children see the
  // old look with the new avatar. The comparison is by identity, so an equal but newly created
  // record also resets the choices. Storing the new owner is what ends the repetition.
  if (avatar !== lookOwner) {
    setLookOwner(avatar);
    setLook(lookOf(avatar));
    setTab('pose');
  }

  return (
    <ModalBase
      ref={ref}
      testID="CustomizeAvatarModal"
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
      FooterComponent={
        <Button
          label="Select Avatar"
          containerStyle={styles.submit}
          onPress={() => onSubmit(background, look.expression, look.pose)}
        />
      }
    >
      <AvatarPreview
        uri={withLook(tab === 'pose' ? avatar.avatar_url : avatar.rpm_avatar_half_body, look)}
        gradient={SocialUtils.getGradientConfigWithName(gradients, background)}
      />
      <TabFilter isGlowingTabBar data={tabs} selectedValue={{ value: tab }} onPress={({ value }) => setTab(value)} />
      <View style={styles.separator} />
      {tab === 'pose' && <PosePicker selectedValue={look.pose} onSelect={(pose) => setLook({ ...look, pose })} />}
      {tab === 'expression' && (
        <ExpressionPicker selectedValue={look.expression} onSelect={(expression) => setLook({ ...look, expression })} />
      )}
      {tab === 'background' && <BackgroundPicker selectedValue={background} onSelect={setBackground} />}
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.purple },
  content: { paddingTop: 0, paddingBottom: 40 },
  separator: { height: 1, marginBottom: 20, backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
  submit: { marginHorizontal: 15 },
});
