/*
 * Chooses between the editor, an error and a loader, depending on what the loading of the day
 * returns.
 */
import { useState } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { selectClocksV2 } from '../state/clocksV2Slice';
import { DayClocksEditor } from './DayClocksEditor';
import { useDayClocksLoading } from './useDayClocksLoading';

/**
 * Starts the editor anew each time the day has loaded. Until then, people who only look still see the day from before.
 */
export function DayClocksRoot() {
  const { t } = useTexts('ta');
  const { readOnly } = useStoreSelector(selectClocksV2);
  const { record: loaded, hasFailed, reload } = useDayClocksLoading();
  // Keeps the latest record with a count that serves as the editor's key.
  const [last, setLast] = useState({ record: loaded, count: 0 });
  // Setting state while rendering makes React render again before it draws the children. The
  // comparison stops the loop: a new record raises the count from 0 to 1 once, and the new key
  // drops the editor's old state.
  if (loaded && loaded !== last.record) setLast({ record: loaded, count: last.count + 1 });
  // Somebody who edits gets no old record, so no changes can be made to a day that is being
  // replaced.
  const record = loaded ?? (readOnly ? last.record : undefined);
  return (
    <>
      <HiddenText as="h1">{t('clocks')}</HiddenText>
      {record ? (
        <DayClocksEditor key={last.count} record={record} />
      ) : hasFailed ? (
        <ErrorView reload={reload} />
      ) : (
        <Loader blocking={false} />
      )}
    </>
  );
}
