import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';

type Lines = readonly ContactUsSubjectLine[];

/** What the user has chosen or typed, level by level. */
type Chosen = readonly (string | undefined)[];

export const getSubjectLineByIndex = (lines: Lines, chosen: Chosen, level: number) =>
  lines.find(({ name }) => name === chosen[level]);

/** The parts of the e-mail's subject, from `level` down to the final choice. */
export function getSubjectsValues(
  lines: Lines,
  chosen: Chosen,
  level: number,
  collected: readonly string[] = [],
): string[] {
  const texts = [...collected, chosen[level] ?? ''];
  const line = getSubjectLineByIndex(lines, chosen, level);
  if (line?.type === 'select') return getSubjectsValues(line.subject_lines, chosen, level + 1, texts);
  return line?.type === 'pickId' ? [...texts, `PickID: ${chosen[level + 1] ?? ''}`] : texts;
}
