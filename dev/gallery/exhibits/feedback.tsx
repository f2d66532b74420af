/*
 * Shows what users see while something loads, fails, is empty or can be undone. Requests are
 * imitated with timers, and the offline state comes from a context value made up here. The
 * deletion exhibit is a small state machine of its own, in which the snackbar callbacks move a
 * line of text along.
 */
import { useState } from 'react';
import { Button } from '../../../src/ui/buttons/Button';
import { ConnectionNotice, ConnectionNoticesContext } from '../../../src/ui/feedback/ConnectionNotice';
import { EmptyStateNotice } from '../../../src/ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../src/ui/feedback/ErrorView';
import { FormErrorText } from '../../../src/ui/feedback/FormErrorText';
import { ListItems } from '../../../src/ui/feedback/ListItems';
import { Loader } from '../../../src/ui/feedback/Loader';
import { SizedSpinner } from '../../../src/ui/feedback/SizedSpinner';
import { UndoSnackbar } from '../../../src/ui/feedback/UndoSnackbar';
import { useWarningSnackbar } from '../../../src/ui/feedback/useWarningSnackbar';
import { Row } from './Row';

/**
 * Kept outside the components so that the context value stays the same object between renders; a
 * new one each time would make its consumers render again.
 */
const offline = {
  isOffline: true,
  // Resolves after one second without changing isOffline, so the notice still reads an offline
  // state after a refresh.
  refresh: () => new Promise<void>((resolve) => setTimeout(resolve, 1000)),
  // Returns a function because the caller may use the result as a clean-up; returning nothing
  // would break such a call.
  keepUncovered: () => () => {},
  keepInView: () => () => {},
};

export const exhibits = {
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
  // The promise settles after a second, which leaves time to see how the view behaves during a
  // reload. The second view has no reload and hides the button to match.
  ErrorView: () => (
    <>
      <ErrorView height={200} reload={() => new Promise((resolve) => setTimeout(resolve, 1000))} />
      <ErrorView height={80} flexDirection="row" message="No connection" showRefreshButton={false} />
    </>
  ),
  ConnectionNotice: () => (
    <ConnectionNoticesContext value={offline}>
      <ConnectionNotice />
    </ConnectionNoticesContext>
  ),
  // The second message is a string with markup in it, not JSX, and stands on a tinted background
  // because white would not show on a white page.
  EmptyStateNotice: () => (
    <>
      <EmptyStateNotice />
      <div style={{ background: '#eaeff9' }}>
        <EmptyStateNotice useWhite message="Nobody has <b>written</b> yet" />
      </div>
    </>
  ),
  // The middle item fails on purpose: the cast hides its null name from the type checker, and
  // toUpperCase then throws while that item renders. Ada and Luis are there to show what becomes
  // of its neighbours. The key falls back to an empty string, which can serve just one nameless
  // item.
  ListItems: () => (
    <ListItems items={[{ name: 'Ada' }, { name: null }, { name: 'Luis' }]} keyOf={({ name }) => name ?? ''}>
      {({ name }) => <p>{(name as string).toUpperCase()}</p>}
    </ListItems>
  ),
  FormErrorText: () => <FormErrorText error={{ message: 'Choose a date' }} />,
  UndoSnackbar: Deletion,
  // The hook has to run in the body of a component, and the click handlers then use the function
  // it returned. The long text is shared by two buttons, so they differ in the error style alone.
  WarningSnackbar: () => {
    const showWarning = useWarningSnackbar();
    const long = 'You can add at most 10 files, and none of them may be larger than 40 megabytes';
    return (
      <Row>
        <Button outlined label="Short" onClick={() => showWarning('At most 10 files')} />
        <Button outlined label="Long" onClick={() => showWarning(long)} />
        <Button outlined label="Error" onClick={() => showWarning(long, 'error')} />
      </Row>
    );
  },
};

function Deletion() {
  const [isShown, setIsShown] = useState(false);
  const [state, setState] = useState('Here is a post');
  // Changes the text at once and opens the snackbar, before the deletion is final. From there
  // action moves the text to its last state and onActionUndone brings the post back, while close
  // only hides the snackbar and leaves the text alone.
  const remove = () => {
    setState('The post has left the list');
    setIsShown(true);
  };
  return (
    <Row>
      <span>{state}</span>
      <Button outlined label="Delete" onClick={remove} />
      <UndoSnackbar
        isShown={isShown}
        label="This post has just been deleted"
        action={() => setState('The post is gone')}
        onActionUndone={() => setState('Here is the post again')}
        close={() => setIsShown(false)}
      />
    </Row>
  );
}
