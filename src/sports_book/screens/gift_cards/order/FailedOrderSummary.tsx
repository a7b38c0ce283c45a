/*
 * Turns a category, an order id and an error into the image, title, text and reference that
 * `OrderSummary` displays.
 */
import type { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';

import { type OrderError, OffersPurchaseVisualUtils as Visuals } from './OffersPurchaseVisualUtils';
import { OrderSummary } from './OrderSummary';

interface Props {
  readonly category: UnfinishedOrderStateCategory;
  readonly orderId: number;
  readonly error: OrderError;
}

/** The image and texts of a failed order, for the status screen and the notice. */
export function FailedOrderSummary({ category, orderId, error }: Props) {
  // Either can be empty, as the advice is for an unverified phone; filtering then leaves no stray
  // blank lines.
  const paragraphs = [Visuals.getDescription(category, orderId, error), Visuals.getSubDescription(category, error)];
  return (
    <OrderSummary
      image={Visuals.getErrorImageSource(category)}
      title={Visuals.getErrorTitle(category, error)}
      text={paragraphs.filter(Boolean).join('\n\n')}
      reference={Visuals.getPurchaseDebugInfo(orderId, category, error)}
    />
  );
}
