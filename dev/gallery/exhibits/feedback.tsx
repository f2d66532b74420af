import { ErrorView } from '../../../src/ui/feedback/ErrorView';
import { Loader } from '../../../src/ui/feedback/Loader';
import { SizedSpinner } from '../../../src/ui/feedback/SizedSpinner';
import { Row } from './Row';

export const feedbackExhibits = {
  Loader: () => (
    <>
      <Loader blocking={false} />
      <div style={{ position: 'relative', height: 160 }}>
        <p>Saving this</p>
        <Loader locallyBlocked />
      </div>
      <Loader loaderType="skeleton" />
    </>
  ),
  SizedSpinner: () => (
    <Row>
      <SizedSpinner size="small" />
      <SizedSpinner />
      <SizedSpinner size="large" />
    </Row>
  ),
  ErrorView: () => (
    <>
      <ErrorView height={200} reload={() => new Promise((resolve) => setTimeout(resolve, 1000))} />
      <ErrorView height={80} flexDirection="row" message="No connection" showRefreshButton={false} />
    </>
  ),
};
