import { Image, type ImageProps } from 'expo-image';
import { memo } from 'react';

export interface ImageIconProps extends Omit<ImageProps, 'source' | 'contentFit'> {
  /** Applied before `style`. */
  readonly styles?: ImageProps['style'];
  /** `width` and `height` override both styles, unless they are 0. */
  readonly width?: number;
  readonly height?: number;
}

const iconOf = (source: number) =>
  memo(function ImageIcon({ styles, style, width, height, ...props }: ImageIconProps) {
    const size = { ...(width && { width }), ...(height && { height }) };
    return <Image {...props} source={source} contentFit="contain" style={[styles, style, size]} />;
  });

export type ImageIcon = ReturnType<typeof iconOf>;

/** Images used as icons. They have no default size: each scales to fit the size it is given. */
export const ImageIcons = {
  tokenCoinIcon: iconOf(require('@/assets/pictures/coinIcons/small.png')),
  highStakeCoinsIcon: iconOf(require('@/assets/pictures/highStakeCoins.png')),
  quarn_cash_vertical_Icon: iconOf(require('@/assets/pictures/QuarnVertical.png')),
  quarnCashBagIcon: iconOf(require('@/assets/pictures/quarnCashBundles/CashBundle06.png')),
  xpIcon: iconOf(require('@/assets/pictures/xpAssets/xpIcon.png')),
  withdrawal_bag_Icon: iconOf(require('@/assets/pictures/withdrawal.png')),
  bankWire_Icon: iconOf(require('@/assets/pictures/withdrawalMethods/bankWire.png')),
  bankTransfer_Icon: iconOf(require('@/assets/pictures/withdrawalMethods/bank_transfer.png')),
  bitcoin_Icon: iconOf(require('@/assets/pictures/withdrawalMethods/bitcoin.png')),
  cashApp_Icon: iconOf(require('@/assets/pictures/withdrawalMethods/cashApp.png')),
  skrill_Icon: iconOf(require('@/assets/pictures/withdrawalMethods/skrill.png')),
  fiservWithdrawalIcon: iconOf(require('@/assets/pictures/withdrawalMethods/fiserv.png')),
  instantPurchaseIcon: iconOf(require('@/assets/pictures/paymentMethods/instantPurchase.png')),
  backspaceIcon: iconOf(require('@/assets/pictures/keyboard_backspace.png')),
} as const;
