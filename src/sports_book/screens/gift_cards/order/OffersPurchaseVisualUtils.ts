import { UnfinishedOrderStateCategory as Category } from '@/common/codes/AppEnumerations';
import { QuarnException } from '@/common/errors/QuarnException';
import { NO_ANSWER } from '@/server/api/noAnswer';
import { isUnanswered } from '@/server/api/unanswered';
import type { IconName } from '@/ui/icons/IconName';

/** The exception of a failed request, or else the order's `state_code`. */
export type OrderError = QuarnException | number | undefined;

interface Failure {
  /** A glyph's name, or a picture. */
  readonly image: IconName | number;
  readonly title: (error: OrderError) => string;
  readonly description: (orderId: number, error: OrderError) => string;
  /** "retry" asks the user to try again; "quote" gives them the order's id and code for Support. */
  readonly advice: 'retry' | 'quote' | 'verifyPhone';
}

const wasUnanswered = (error: OrderError) => error instanceof QuarnException && isUnanswered({ exception: error });

/** An unanswered order may have been booked, so its texts must not call it failed. */
const requestTexts = (error: OrderError) =>
  wasUnanswered(error) ? [NO_ANSWER.title, NO_ANSWER.request] : QuarnException.getVisualErrorTextsForException(error);

const FAILURES: Partial<Record<Category, Failure>> = {
  [Category.CODE_1_TIMEOUT]: {
    image: 'exclamation-triangle',
    title: (error) => requestTexts(error)[0],
    description: (_, error) => requestTexts(error)[1],
    advice: 'retry',
  },
  [Category.CODE_30317_PAYMENT_ERROR]: {
    image: 'exclamation-triangle',
    title: () => 'Payment Declined',
    description: () => 'Your credit card payment was declined.',
    advice: 'quote',
  },
  [Category.CODE_30316_REQUIRED_VERIFIED_PHONE_NUMBER_ERROR]: {
    image: require('@/assets/pictures/phone-verification.webp'),
    title: () => 'Phone Number Not Verified',
    description: (orderId) => `Your Order ${orderId} was declined because your phone number was not verified.`,
    advice: 'verifyPhone',
  },
};

const OTHER_FAILURE: Failure = {
  image: require('@/assets/pictures/sad.webp'),
  title: () => 'An Error Occurred',
  description: () => 'It appears that some error has occurred while processing your order.',
  advice: 'quote',
};

const ADVICE = {
  retry: 'Please, try again shortly or contact Support for assistance.',
  quote: 'Please, contact Support and reference the following information:',
  verifyPhone: '',
} as const;

const failureOf = (category: Category) => FAILURES[category] ?? OTHER_FAILURE;

/** The image and texts of a failed order, by its state category. A text that does not apply is empty. */
export const OffersPurchaseVisualUtils = {
  getErrorImageSource: (category: Category) => failureOf(category).image,
  getErrorTitle: (category: Category, error: OrderError) => failureOf(category).title(error),
  getDescription: (category: Category, orderId: number, error: OrderError) =>
    failureOf(category).description(orderId, error),
  getSubDescription: (category: Category, error?: OrderError) =>
    wasUnanswered(error) ? '' : ADVICE[failureOf(category).advice],
  getPurchaseDebugInfo: (orderId: number, category: Category, error: OrderError) =>
    failureOf(category).advice === 'quote' ? `Order ID: ${orderId}, Error Code: ${error}` : '',
  /** Whether to offer the phone verification. */
  shouldRenderAdditionalUI: (category: Category) => failureOf(category).advice === 'verifyPhone',
};
