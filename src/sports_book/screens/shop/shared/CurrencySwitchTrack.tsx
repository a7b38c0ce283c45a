import { useId } from 'react';
import Svg, { Defs, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';

export const SWITCH_SIZE = { width: 58, height: 36 };

const RING_STOPS = [0, 0.51, 0.93, 1];
const paints = {
  coins: {
    ring: ['#A54500', '#C98719', '#FFE1AF', '#FFECCD'],
    track: ['#FFECCD', '#C98719', '#C98719', '#FFE1AF', '#A54500'],
    trackStops: [0, 0.51, 0.83, 0.83, 1],
  },
  cash: {
    ring: ['#156822', '#28D744', '#28D744', '#E8FFEC'],
    track: ['#28D744', '#9BFFAC', '#28D744', '#156822', '#28D744'],
    trackStops: [0, 0.14, 0.26, 0.79, 1],
  },
};

/** The border and background of the currency switch, in the colours of one currency. */
export function CurrencySwitchTrack({ currency }: { readonly currency: keyof typeof paints }) {
  const id = useId(); // in a browser, ids are global to the page
  const { ring, track, trackStops } = paints[currency];
  return (
    <Svg {...SWITCH_SIZE}>
      <Defs>
        <RadialGradient id={`${id}ring`} gradientUnits="userSpaceOnUse" cx={-8} cy={20} r={50}>
          {ring.map((color, index) => (
            <Stop key={index} offset={RING_STOPS[index]} stopColor={color} />
          ))}
        </RadialGradient>
        <LinearGradient id={`${id}track`} gradientUnits="userSpaceOnUse" x1={53} y1={0} x2={8} y2={31}>
          {track.map((color, index) => (
            <Stop key={index} offset={trackStops[index]} stopColor={color} stopOpacity={0.25} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect x={2} y={2} width={54} height={32} rx={16} fill={`url(#${id}track)`} stroke={`url(#${id}ring)`} />
    </Svg>
  );
}
