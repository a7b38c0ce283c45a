import { createContext, type PropsWithChildren, use, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { submitWithdraw } from '@/screens/wallet/redeem/submitWithdraw';
import {
  checkText,
  initialForm,
  reviewForm,
  type TextField,
  typeText,
  type WithdrawForm,
} from '@/screens/wallet/redeem/withdrawForm';
import { type FormHandle, FormScrollView } from '@/ui/form/FormScrollView';
import { useNewestState } from '@/ui/hooks/useNewestState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { SubmitWithdrawModal } from './SubmitWithdrawModal';

interface MakeWithdraw {
  readonly form: WithdrawForm;
  readonly update: (change: (form: WithdrawForm) => WithdrawForm) => void;
  /** Checks the form, and opens the review sheet if it passes. */
  readonly handleSubmitPress: () => void;
}

const Context = createContext<MakeWithdraw>({
  get form() {
    return initialForm();
  },
  update: () => {},
  handleSubmitPress: () => {},
});

/** Keeps the next field in view above the keyboard too. */
const KEYBOARD_GAP = 70;

export const useMakeWithdraw = () => use(Context);

/** The props that connect a text input to a field of the form. */
export function useTextField(field: TextField) {
  const { form, update } = useMakeWithdraw();
  return {
    validationState: form[field],
    onChangeText: (text: string) => update((now) => typeText(now, field, text)),
    onBlur: () => update((now) => checkText(now, field)),
  };
}

/**
 * The scrolling form. It keeps its values in component state only: account numbers and addresses must not reach the
 * store or storage.
 */
export function MakeWithdrawContextProvider({ children }: PropsWithChildren) {
  const [form, setForm, getForm] = useNewestState(initialForm);
  const sheet = useRef<ModalHandle>(null);
  const scrollView = useRef<FormHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const closeSheet = () => sheet.current?.hide();

  function handleSubmitPress() {
    const review = reviewForm(getForm());
    setForm(review.form);
    if (review.isReady) sheet.current?.show();
    else scrollView.current?.showErrors();
  }

  const proceed = useOneAtATime(async () => {
    closeSheet();
    await submitWithdraw(form, setForm);
  });

  return (
    <>
      <SubmitWithdrawModal ref={sheet} form={form} onProceed={proceed} onCancel={closeSheet} />
      <Context value={{ form, update: setForm, handleSubmitPress }}>
        <FormScrollView
          form={scrollView}
          bottomOffset={KEYBOARD_GAP}
          contentContainerStyle={{ paddingHorizontal: 15, paddingTop: 20, paddingBottom: 20 + bottom }}
        >
          {children}
        </FormScrollView>
      </Context>
    </>
  );
}
