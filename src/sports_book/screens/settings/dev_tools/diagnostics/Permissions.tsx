import { shallowEqual, useSelector } from 'react-redux';

import { Title } from '@/screens/settings/dev_tools/Title';

import { permissionsOf } from './permissionsOf';
import { Row } from './Row';

/** What the account may redeem and buy, and if it may not, why. */
export function Permissions() {
  const answers = useSelector(permissionsOf, shallowEqual);
  return (
    <>
      <Title title="Permissions:" />
      {Object.entries(answers).map(([question, answer]) => (
        <Row key={question} label={question} value={answer} />
      ))}
    </>
  );
}
