/*
 * Loads the contact subjects and shows the form with a help footer below it. The loading container
 * runs loadSubjects, which keeps the subjects in this screen's state, and the form receives them
 * from there. A caller may pass a body in the route to prefill the message, which is otherwise
 * empty.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/common/navigation/routes';
import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { ContactUsForm } from './ContactUsForm';
import { HelpFooter } from './HelpFooter';

export function ContactUsScreen({ route }: ScreenProps<'ContactUsScreen'>) {
  const [subjectLines, setSubjectLines] = useState<readonly ContactUsSubjectLine[]>([]);

  // A failed request leaves the list as it was. The result is returned either way, since the
  // container learns the outcome from it.
  async function loadSubjects() {
    const result = await PrivateCoreApi.safeBlockingGetContactUsSubjectLine();
    if (!result.error) setSubjectLines(result.response.subject_lines);
    return result;
  }

  return (
    <>
      <RegularHeader title="Contact Us" />
      <Screen testID="ContactUsScreen" applyBottomInset>
        <RegularLoadingContainer onRequest={loadSubjects}>
          <ContactUsForm subjectLines={subjectLines} initialMessage={route.params?.body ?? ''} />
          <HelpFooter />
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}
