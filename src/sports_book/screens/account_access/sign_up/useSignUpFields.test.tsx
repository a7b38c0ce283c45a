import { renderHook } from '@testing-library/react-native';

import { PersistentStorage } from '@/common/storage/PersistentStorage';

import { useSignUpFields } from './useSignUpFields';

test('there is a referrer only after an invitation', () => {
  const referrer = () => renderHook(() => useSignUpFields()).result.current.referrer_hash;
  expect(referrer()).toBeUndefined();
  PersistentStorage.setLastReferrerHash('friend');
  expect(referrer()).toBe('friend');
});
