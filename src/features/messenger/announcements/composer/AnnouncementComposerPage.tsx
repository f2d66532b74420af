/*
 * Sets the form below the header in an area that scrolls by itself, so the header with its close
 * button stays in sight.
 */
import styled from '@emotion/styled';
import { DetailsPane } from '../../shared/DetailsPane';
import { AnnouncementComposerHeader } from './AnnouncementComposerHeader';
import { AnnouncementNewForm } from './AnnouncementNewForm';

/** The composer in the details pane of the messenger. */
export function AnnouncementComposerPage() {
  return (
    <DetailsPane>
      <AnnouncementComposerHeader />
      <Scroll>
        <AnnouncementNewForm isInPane />
      </Scroll>
    </DetailsPane>
  );
}

/**
 * Without minHeight 0 a flex item doesn't shrink below its content, and the pane would overflow
 * instead of this area scrolling.
 */
const Scroll = styled.div({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  minHeight: 0,
  overflowY: 'auto',
});
