import { legacy_createStore } from 'redux';

import { SessionNumber } from '@/common/async/SessionNumber';
import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { wireConfig } from '@test/fixtures/config';

import { AbstractBIF } from './AbstractBIF';

const SILENT_CODE = 30777;

function seen() {
  const { isModalDialogVisible, isModalProgressIndicatorVisible } = AppStore.staticGetState().coreAppUI;
  return {
    dialog: isModalDialogVisible,
    overlay: isModalProgressIndicatorVisible,
    held: MemoryStorage.is_blocking_operation_in_progress,
  };
}

const FREE = { dialog: false, overlay: false, held: false };
const failWith = (code: number) => () => Promise.reject(new QuarnException(code, 'failed'));

beforeEach(() => {
  AppStore.connect(legacy_createStore(rootReducer));
  const sb_config = wireConfig({ error_codes_without_modal_error: [SILENT_CODE] });
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(AdapterQCMProtocolResponseSlots.decode({ sb_config }, ''));
});

test.each([
  [0, 'any', 1001, true],
  [0, 'any', SILENT_CODE, false],
  [0, 'get_sgp_coeff', 10500, false],
  [707, 'any', 1001, false],
  [707, 'any', 10500, true],
  [838, 'any', 10500, false],
])(
  'mode %i, label %s, failure %i: dialog %s, and submits stay blocked while it shows',
  async (mode, label, code, dialog) => {
    const result = await AbstractBIF.commonXBlockingOperation(0, mode, label, failWith(code));
    expect(result).toMatchObject({ is_error: true, exception: { error_code: code } });
    expect(seen()).toEqual({ dialog, overlay: false, held: dialog });
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    expect(seen()).toEqual(FREE);
  },
);

test('work without a result is a failure only where one is needed', async () => {
  const work = async () => expect(seen()).toEqual({ dialog: false, overlay: true, held: true });
  expect(await AbstractBIF.commonBlockingOperation('any', work)).toMatchObject({ is_error: false, resultCode: -999 });
  expect(await AbstractBIF.commonYBlockingOperation(0, 838, 'any', work)).toMatchObject({
    exception: { error_message: ' unexpected (!responseObj) in common_y_blocking_operation' },
  });
  expect(seen()).toEqual(FREE);
});

test('a failure after a log-out shows no dialog and does not block submits', async () => {
  const result = await AbstractBIF.commonBlockingOperation('any', () => {
    SessionNumber.increment();
    return failWith(1901)();
  });
  expect(result.is_error).toBe(true);
  expect(seen()).toMatchObject({ dialog: false, held: false });
});
