import { queryValueOf } from '@/common/navigation/queryValueOf';
import type { RPMAvatar } from '@/model/social/users';

/** The empty code stands for the vendor's default. */
export const poses = ['', 'relaxed', 'standing', 'power-stance', 'thumbs-up'] as const;
export const expressions = ['', 'happy', 'lol', 'scared', 'sad', 'rage'] as const;

export interface AvatarLook {
  readonly pose: string;
  readonly expression: string;
}

/** The server keeps an avatar's look in the query of its half-body URL. */
export const lookOf = ({ rpm_avatar_half_body: url }: RPMAvatar): AvatarLook => ({
  pose: queryValueOf(url, 'pose'),
  expression: queryValueOf(url, 'expression'),
});

/** The URL at which the vendor renders `look`. Its other parameters are kept, unless they are empty. */
export function withLook(url: string, { pose, expression }: AvatarLook) {
  const [, path = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)/.exec(url) ?? [];
  const others = query.split('&').filter((pair) => !/^(pose|expression)=/.test(pair));
  const chosen = [`pose=${encodeURIComponent(pose)}`, `expression=${encodeURIComponent(expression)}`];
  const pairs = [...others, ...chosen].filter((pair) => /=./.test(pair));
  return path + (pairs.length ? `?${pairs.join('&')}` : '') + fragment;
}
