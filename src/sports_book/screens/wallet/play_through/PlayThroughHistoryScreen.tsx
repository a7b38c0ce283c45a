/*
 * Lists the pods page by page. `usePagedReport` learns from `allPods` how to request a page, where
 * its rows are and what identifies a row; the loading container then starts the first page, and
 * reaching the end of the list asks for the next.
 */
import type {
  AdapterGetPodsReportResponse,
  Data__QCM_PlayThroughPod as Pod,
} from '@/model/wallet/AdapterPlayThroughPod';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { type PagedReport, usePagedReport } from '@/ui/hooks/usePagedReport';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { PodsList } from './PodsList';

/**
 * Kept outside the component so that the hook receives the same object at every render.
 */
const allPods: PagedReport<ReturnType<typeof AdapterGetPodsReportResponse.decode>, Pod> = {
  request: (cursor, action) => PrivateCoreApi.safeBackgroundGetPodsReport(cursor, action),
  itemsOf: (reply) => reply.playable_pods,
  keyOf: (pod) => pod.pod_fkey,
};

export function PlayThroughHistoryScreen() {
  const { items, loadFirstPage, loadNextPage } = usePagedReport(allPods);
  return (
    <>
      <RegularHeader title="Play-Through History" />
      <Screen testID="PlayThroughHistoryScreen">
        <RegularLoadingContainer onRequest={loadFirstPage}>
          <PodsList data={items} onEndReached={loadNextPage} />
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}
