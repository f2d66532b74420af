/*
 * Switches between the timesheet and its history. The value of a tab is also the name of the prop
 * that holds its content, so the choice directly picks the panel.
 */
import styled from '@emotion/styled';
import { type ReactNode, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { TabsBar } from '../../../ui/navigation/TabsBar';

interface TimesheetDayTabsProps {
  timesheet: ReactNode;
  history: ReactNode;
}

/**
 * The tab and the panel's `aria-labelledby` both build their id from this, as in
 * `timesheet-day-tab-history`, and have to stay in step.
 */
const TAB_ID = 'timesheet-day-tab-';

/** Draws the open tab only, so that the other one loads nothing. */
export function TimesheetDayTabs(panels: TimesheetDayTabsProps) {
  const { t } = useTexts('timesheet');
  // Changing tabs unmounts the panel, so state kept inside it is lost.
  const [tab, setTab] = useState<keyof TimesheetDayTabsProps>('timesheet');
  return (
    <>
      <Bar>
        <TabsBar
          fullWidth
          tab={tab}
          onChange={setTab}
          tabs={[
            { id: `${TAB_ID}timesheet`, value: 'timesheet', label: t('day-timesheet') },
            { id: `${TAB_ID}history`, value: 'history', label: t('day-history') },
          ]}
        />
      </Bar>
      <Panel role="tabpanel" aria-labelledby={TAB_ID + tab}>
        {panels[tab]}
      </Panel>
    </>
  );
}

const Bar = styled.div({ position: 'sticky', top: 0, zIndex: 1, background: '#fff' });

const Panel = styled.div({ padding: 8 });
