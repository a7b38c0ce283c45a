import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import { Logger } from '@/common/Logger';
import { AppUtils } from '@/store/AppUtils';

import { type ErrorParams, errorParamsOf, failureOf, type RequestResult, requiresUpdate } from './errorParams';
import { LoadingLayout, type LoadingLayoutProps } from './LoadingLayout';
import { NetworkErrorLayout, type NetworkErrorLayoutProps } from './NetworkErrorLayout';

type Request<Result> = () => Promise<Result>;

export interface LoadingContainerHandle<Result = RequestResult> {
  /** Runs `onRequest` again; resolves to its result when it succeeded. */
  handleRequest(): Promise<Result | undefined>;
}

interface Props<Result>
  extends Omit<LoadingLayoutProps, 'testID'>, Pick<NetworkErrorLayoutProps, 'errorLayoutStyle' | 'errorImageSource'> {
  readonly ref?: Ref<LoadingContainerHandle<Result>>;
  readonly children?: ReactNode;
  readonly onRequest: Request<Result>;
  /** Called by the error panel's button instead of `onRequest`. */
  readonly onRefresh?: Request<RequestResult>;
  /** Always shows the content, with no loading or error state for the request. */
  readonly isRequestBackground?: boolean;
  readonly skipInitialRequest?: boolean;
  readonly renderErrorLayoutWrapper?: (panel: { readonly children: ReactNode }) => ReactNode;
}

/** A request that throws is treated like any other failed request. */
async function settle<Result extends RequestResult>(request: Request<Result>, source: string) {
  try {
    const result = await request();
    const failure = failureOf(result, source);
    return failure ? { failure } : { result };
  } catch (error) {
    Logger.warnHandledAny(`RegularLoadingContainer.${source}`, error);
    return { failure: errorParamsOf(error, source) };
  }
}

/** Runs the screen's request when it first shows, and renders the content once the latest request has succeeded. */
export function RegularLoadingContainer<Result extends RequestResult>({ ref, ...props }: Props<Result>) {
  const { onRequest, onRefresh, isRequestBackground, skipInitialRequest, renderErrorLayoutWrapper } = props;
  const [shown, setShown] = useState<'loading' | 'content' | ErrorParams>(
    skipInitialRequest || isRequestBackground ? 'content' : 'loading',
  );
  // Data has arrived by another way, so an earlier failure no longer counts.
  if (isRequestBackground && shown !== 'content') setShown('content');
  const newest = useNewestRequest();

  function load<Own extends RequestResult>(request: Request<Own>, source: string) {
    if (isRequestBackground) return void settle(request, source);
    const isNewest = newest.begin();
    return settle(request, source).then(({ result, failure }) => {
      if (isNewest()) setShown(failure ?? 'content');
      return result;
    });
  }

  async function run<Own extends RequestResult>(request: Request<Own>, source: string) {
    if (!isRequestBackground) setShown('loading');
    return load(request, source);
  }

  const handleRequest = () => run(onRequest, 'handleRequest');
  useImperativeHandle(ref, () => ({ handleRequest }));

  const onFirstShow = useEffectEvent(() => {
    if (!skipInitialRequest) void load(onRequest, 'handleRequest');
  });
  useEffect(() => onFirstShow(), []);

  if (shown === 'content') return props.children;
  if (shown === 'loading') {
    return (
      <LoadingLayout
        testID="RegularLoadingContainer.LoadingLayout"
        loadingContainerStyle={props.loadingContainerStyle}
        loadingLabelStyle={props.loadingLabelStyle}
      />
    );
  }

  const handleRefresh = () => {
    if (requiresUpdate(shown)) void AppUtils.handleUpdateApp();
    else if (onRefresh) void run(onRefresh, 'handleRefresh/onRefresh');
    else void run(onRequest, 'handleRefresh/onRequest');
  };
  const panel = (
    <NetworkErrorLayout
      testID="RegularLoadingContainer.NetworkErrorLayout"
      errorParams={shown}
      errorImageSource={props.errorImageSource}
      errorLayoutStyle={props.errorLayoutStyle}
      onRefresh={handleRefresh}
    />
  );
  return renderErrorLayoutWrapper ? renderErrorLayoutWrapper({ children: panel }) : panel;
}
