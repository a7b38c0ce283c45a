import { itemType, message, record, typedListOf, type Decoder } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** "option" is a final choice, "pickId" asks for the id of a pick, "select" opens further choices. */
export type ContactUsSubjectLine =
  | { readonly type: 'pickId' | 'option'; readonly name: string }
  | { readonly type: 'select'; readonly name: string; readonly subject_lines: readonly ContactUsSubjectLine[] };

const nestedLines: Decoder<readonly ContactUsSubjectLine[], readonly ContactUsSubjectLine[]> = (data, path) =>
  subjectLines(data, path);

const subjectLines: typeof nestedLines = typedListOf({
  pickId: record({ type: itemType('pickId'), name: Check.assertNonEmptyString }),
  option: record({ type: itemType('option'), name: Check.assertNonEmptyString }),
  select: record({ type: itemType('select'), name: Check.assertNonEmptyString, subject_lines: nestedLines }),
});

export class AdaptersQCMGetContactUsSubjectLineResponse {
  static readonly decode = message('QCM__Get_Contact_US_Subject_Line__Response', { subject_lines: subjectLines });
}
