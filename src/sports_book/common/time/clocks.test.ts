import { freshProcess } from '@test/freshProcess';

/** Loads the modules afresh, with the device time at 1000. */
function load() {
  jest.useFakeTimers({ now: 1000 });
  return {
    ...freshProcess(),
    ...jest.requireActual<typeof import('@/common/AppStateManager')>('@/common/AppStateManager'),
    ...jest.requireActual<typeof import('./DeviceUptimeClock')>('./DeviceUptimeClock'),
    ...jest.requireActual<typeof import('./ServerClock')>('./ServerClock'),
  };
}

afterEach(() => jest.clearAllTimers());

describe("the server's time", () => {
  const SERVER_TIME = 5_000_000;

  test('counts from halfway through the request, and ignores a jump ahead of the last sample', async () => {
    const { ServerClock, DeviceUptimeClock } = load();
    expect([ServerClock.server_stamp_millis(), ServerClock.server_stamp_millis(false)]).toEqual([-1, 1000]);
    jest.setSystemTime(1400);
    await ServerClock.init(SERVER_TIME, 1000);
    await expect(ServerClock.init(1, 1)).rejects.toThrow(`> 0) [${SERVER_TIME}]`);

    jest.setSystemTime(1700);
    DeviceUptimeClock.native_device_uptime_millis();
    const elapsed = [1710, 2199, 2200, 1600].map((now) => {
      jest.setSystemTime(now);
      return ServerClock.server_stamp_millis() - SERVER_TIME;
    });
    expect(elapsed).toEqual([510, 999, 500, 500]);
  });

  test('is up to date before the activation callbacks run', async () => {
    const { ServerClock, DeviceUptimeClock, AppStateManager, goTo } = load();
    const heard = jest.fn();
    AppStateManager.runOnAppActivation(() => heard(ServerClock.server_stamp_millis()));
    DeviceUptimeClock.init();
    await ServerClock.init(SERVER_TIME, 1000);
    goTo('background');
    jest.advanceTimersByTime(60_000);
    goTo('active');
    expect(heard).toHaveBeenCalledWith(SERVER_TIME + 60_000);
  });
});

test('timers run in the foreground only, until their key is cleared', () => {
  const { AppStateManager, goTo } = load();
  const tick = jest.fn();
  const ticksInASecond = () => {
    tick.mockClear();
    jest.advanceTimersByTime(1000);
    return tick.mock.calls.length;
  };
  AppStateManager.initInterval(tick, 500, 'poll');
  AppStateManager.initInterval(tick, 1000, 'poll');
  expect(ticksInASecond()).toBe(3);

  const states = ['active', 'active', 'inactive', 'background', 'active'] as const;
  expect(states.map((state) => (goTo(state), ticksInASecond()))).toEqual([3, 3, 0, 0, 3]);

  AppStateManager.clearSingleInterval('poll');
  goTo('background');
  goTo('active');
  expect(ticksInASecond()).toBe(0);
});

test('a handle removes its own callback, whatever was removed before', () => {
  const { AppStateManager, goTo } = load();
  const heard: string[] = [];
  const first = AppStateManager.runOnAppActivation(() => heard.push('first'));
  const second = AppStateManager.runOnAppActivation(() => heard.push('second'));
  AppStateManager.runOnAppActivation(() => heard.push('third'));
  AppStateManager.runOnAppDeactivation(() => heard.push('left'));
  AppStateManager.removeCallbackOnAppActivation(first);
  AppStateManager.removeCallbackOnAppActivation(second);
  (['inactive', 'background', 'active', 'active'] as const).forEach(goTo);
  expect(heard).toEqual(['left', 'left', 'third']);
});
