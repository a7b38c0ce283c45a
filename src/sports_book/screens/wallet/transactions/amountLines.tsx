/*
 * Builds the amount texts of transaction rows, and the two titles and lines that mix amounts with
 * other words. Small helpers join a plain label with a bold amount and, where needed, an inline
 * logo. The table of lines applies them to the fields of a transaction, and presentationOf chooses
 * among its entries.
 */
import type { ReactNode } from 'react';

import { BaseUIAmountsFormatters, CashAmountFormatters } from '@/common/AmountFormatters';
import type { ThemeColor } from '@/common/AppTheme';
import type { Data__QCM_Transaction as Transaction } from '@/model/wallet/AdapterQCMTransaction';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

const { toDollarAmount, toQuarnCash } = CashAmountFormatters;
const { withThousandsSeparators } = BaseUIAmountsFormatters;

const cashLogo = <InlinePicture Picture={ImageIcons.quarn_cash_vertical_Icon} size={15} drop={2.5} />;
const xpLogo = <InlinePicture Picture={ImageIcons.xpIcon} size={16} drop={3} />;

/**
 * Inheriting the size lets the same line fit the 14-point text of a plain row and the 12-point
 * text of a row with an image.
 */
const bold = (text: string, color: ThemeColor = 'purple') => (
  <Text size="inherit" weight="bold" color={color}>
    {text}
  </Text>
);

const inDollars = (label: string, cents: number) => (
  <>
    {`${label} `}
    {bold(`${toDollarAmount(cents)} USD`)}
  </>
);

/**
 * Takes text that is already formatted, unlike its neighbours, so that a caller can add words
 * after the number.
 */
const inCash = (label: string, amount: string) => (
  <>
    {`${label} `}
    {cashLogo}
    {bold(amount)}
  </>
);

/**
 * The space after the number keeps it off the logo.
 */
const inXp = (label: string, points: number) => (
  <>
    {`${label} `}
    {bold(`${withThousandsSeparators(points)} `)}
    {xpLogo}
  </>
);

/** The second line of a transaction's row. `amount` is in cents, except where the line shows it as XP. */
export const amountLines = {
  purchaseInDollars: ({ amount }) => inDollars('Purchase Amount ', amount),
  purchaseInCash: ({ amount }) => inCash('Purchase Amount', toQuarnCash(amount)),
  // Here the amount counts XP, so 123456 reads 123,456 and is not divided into dollars.
  purchaseInXp: ({ amount }) => inXp('Purchase Amount', amount),
  // Reads the credited Quarn Cash and not the amount, so 500 shows as 5.00.
  cashCredit: ({ obtained_quarn_cash }) => inCash('Amount', toQuarnCash(obtained_quarn_cash)),
  returned: ({ amount }) => inCash('Returned Amount', `${toQuarnCash(amount)} Quarn Cash`),
  requested: ({ amount }) => inDollars('Requested Amount', amount),
  paid: ({ amount }) => inDollars('Amount Paid', amount),
  xpExchange: ({ amount }) => inDollars('Amount', amount),
  xpBonus: ({ amount }) => inXp('Amount', amount),
  // Only a positive amount gets an explicit sign and the tertiary colour: 500 reads +$5.00 USD.
  // Zero and negative amounts share the other branch, where the minus comes from the formatter, as
  // in $-5.00 USD.
  adjustment: ({ amount }) => (
    <>
      {'Amount Adjusted '}
      {amount > 0
        ? bold(`+${toDollarAmount(amount)} USD`, 'tertiary')
        : bold(`${toDollarAmount(amount)} USD`, 'primary')}
    </>
  ),
} satisfies Record<string, (transaction: Transaction) => ReactNode>;

/** One XP is worth one cent. */
export const giftCardLine = (paid: number) => (
  <>
    Spent{bold(` ${withThousandsSeparators(paid)} `)}
    <InlinePicture Picture={ImageIcons.xpIcon} size={13} drop={2} /> for a {bold(toDollarAmount(paid))} Gift Card
  </>
);

/** A title that begins with the amount in gold. */
export const bonusTitle = (cents: number, name: string) => (
  <>
    {bold(`${toDollarAmount(cents)} `, 'gold')}
    {name}
  </>
);
