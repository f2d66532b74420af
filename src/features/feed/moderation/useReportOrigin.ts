/*
 * Loads what a report is about on mounting and offers `load` to try again. `status` is needed to
 * read `post`, which is undefined before the first answer and also for a report on something else.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { Post } from '../api/postRecords';
import type { ModerationReport } from '../api/reportRecords';
import { loadReportOrigin } from './loadReportOrigin';

/** What a report is about: see `loadReportOrigin`. */
export function useReportOrigin(report: ModerationReport) {
  const dispatch = useStoreDispatch();
  const [status, setStatus] = useState(FetchingStatus.Fetching);
  const [post, setPost] = useState<Post | null>();

  async function load() {
    setStatus(FetchingStatus.Fetching);
    try {
      // A failing call throws before `setPost`, so a post from an earlier load stays.
      setPost(await dispatch(loadReportOrigin(report)));
      setStatus(FetchingStatus.Success);
    } catch {
      setStatus(FetchingStatus.Failure);
    }
  }
  const loadFirst = useEffectEvent(load);
  // Runs once per mount: a changed `report` is not loaded until somebody calls `load`.
  useEffect(() => void loadFirst(), []);

  return { post, status, load };
}
