import { SectionPage } from './SectionPage';
import { sections } from './sections';
import { SideBySide } from './SideBySide';

const asked = new URLSearchParams(location.search).get('section');
const Section = Object.entries(sections).find(([name]) => name === asked)?.[1];

/** Every widget of the kit in its states; `?section=Buttons` shows one section alone. For the browser only. */
export const App = () =>
  Section ? (
    <SectionPage>
      <Section />
    </SectionPage>
  ) : (
    <SideBySide names={Object.keys(sections)} />
  );
