import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { DayClocksEditor } from './DayClocksEditor';
import { useDayClocksLoading } from './useDayClocksLoading';

/** Each time that the day has loaded, the editor begins anew with it. */
export function DayClocksRoot() {
  const { record, hasFailed, reload } = useDayClocksLoading();
  if (record) return <DayClocksEditor record={record} />;
  return hasFailed ? <ErrorView reload={reload} /> : <Loader blocking={false} />;
}
