/*
 * Shows the looks of waiting and of failure. The spinners and the loading layout are static, the
 * container runs a real asynchronous request that comes back with nothing, and the error layout is
 * given an exception prepared in advance.
 */
import { QuarnException } from '@/common/errors/QuarnException';
import { AppUtils } from '@/store/AppUtils';
import { errorParamsOf } from '@/ui/status/errorParams';
import { LoadingLayout } from '@/ui/status/LoadingLayout';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { Specimen } from '../Specimen';

/**
 * Resolves to null after 400 ms instead of rejecting, so the loading look is seen first.
 */
const failSoon = () => AppUtils.sleep(400).then(() => null);
/**
 * Only constructed, never thrown; errorParamsOf turns it into what the layout needs.
 */
const outdated = new QuarnException(30040, 'This version of the app is no longer supported.');

/**
 * The refresh handler does nothing, so the error layout stays in place when pressed.
 */
export const ListStates = () => (
  <>
    <Specimen title="LoadingSpinner" row>
      <LoadingSpinner size="tiny" />
      <LoadingSpinner size="medium" />
      <LoadingSpinner size="extraLarge" />
    </Specimen>
    <Specimen title="LoadingLayout" height={110}>
      <LoadingLayout />
    </Specimen>
    <Specimen title="RegularLoadingContainer, whose request fails" edgeToEdge height={260}>
      <RegularLoadingContainer onRequest={failSoon} />
    </Specimen>
    <Specimen title="NetworkErrorLayout for an outdated app" edgeToEdge height={260}>
      <NetworkErrorLayout errorParams={errorParamsOf(outdated, '')} onRefresh={() => {}} />
    </Specimen>
  </>
);
