import { createContext, type PropsWithChildren, use, useRef, useState } from 'react';

import { submitWithdraw } from '@/screens/wallet/redeem/submitWithdraw';
import {
  checkText,
  initialForm,
  reviewForm,
  type TextField,
  typeText,
  type WithdrawForm,
} from '@/screens/wallet/redeem/withdrawForm';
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

/** Keeps the form in component state only: account numbers and addresses must not reach the store or storage. */
export function MakeWithdrawContextProvider({ children }: PropsWithChildren) {
  const [form, setForm] = useState(initialForm);
  const sheet = useRef<ModalHandle>(null);
  const closeSheet = () => sheet.current?.hide();

  function handleSubmitPress() {
    const review = reviewForm(form);
    setForm(review.form);
    if (review.isReady) sheet.current?.show();
  }

  const proceed = useOneAtATime(async () => {
    closeSheet();
    await submitWithdraw(form, setForm);
  });

  return (
    <>
      <SubmitWithdrawModal ref={sheet} form={form} onProceed={proceed} onCancel={closeSheet} />
      <Context value={{ form, update: setForm, handleSubmitPress }}>{children}</Context>
    </>
  );
}
