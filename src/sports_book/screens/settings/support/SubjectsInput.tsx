import { StyleSheet, View } from 'react-native';

import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { AppUtils } from '@/store/AppUtils';
import { FormValidators } from '@/ui/form/FormValidators';
import { Input } from '@/ui/form/Input';
import type { InputRef } from '@/ui/form/useInputRef';
import { untouched, type ValidationState } from '@/ui/form/ValidationState';

import { MAX_PICK_ID_LENGTH, PasteButton } from './PasteButton';

const EMPTY = untouched('');

interface Props {
  /** The choices at this level of the tree. */
  readonly subjectLines: readonly ContactUsSubjectLine[];
  /** The whole path: one chosen name per level, then the pick ID if the last subject asks for one. */
  readonly validationStates: readonly ValidationState[];
  /** The position in the path that this level edits. */
  readonly index: number;
  readonly onValueChange: (index: number, value: string) => void;
  /** The field that gets the focus after the pick ID. */
  readonly nextInputRef: InputRef;
  readonly testID?: string;
}

/** One level of the subject tree, followed by whatever its chosen subject asks for. */
export function SubjectsInput(props: Props) {
  const { subjectLines, validationStates, index, onValueChange, nextInputRef, testID } = props;
  const field = validationStates[index] ?? EMPTY;
  const choices = subjectLines.map(({ name }) => ({ label: name, value: name }));
  const path = validationStates.map(({ value }) => value);
  const chosen = AppUtils.getSubjectLineByIndex(subjectLines, path, index);
  const setPickId = (text: string) => onValueChange(index + 1, FormValidators.numericalReplacement(text));

  return (
    <View style={styles.level}>
      <Input.Select
        testID={testID && `${testID}.${index}`}
        label="Subject"
        data={choices}
        selectedItem={choices.find(({ value }) => value === field.value)}
        validationState={field}
        onSelect={(name) => () => onValueChange(index, name)}
      />
      {chosen?.type === 'select' && <SubjectsInput {...props} subjectLines={chosen.subject_lines} index={index + 1} />}
      {chosen?.type === 'pickId' && (
        <Input.RegularText
          label="Pick ID"
          placeholder="Enter pick ID"
          maxLength={MAX_PICK_ID_LENGTH}
          validationState={validationStates[index + 1] ?? EMPTY}
          nextInputRef={nextInputRef}
          onChangeText={setPickId}
        >
          <PasteButton onGetPickID={setPickId} />
        </Input.RegularText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ level: { gap: 20 } });
