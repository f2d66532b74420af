import styled from '@emotion/styled';
import { type ReactNode, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { DashboardWidgetId } from '../shared/DashboardWidgetId';
import { ConsoleWidgetCard } from './ConsoleWidgetCard';
import type { WidgetReport } from './useWidgetReport';
import { WidgetLoadingSkeleton } from './WidgetLoadingSkeleton';
import { WidgetNotice } from './WidgetNotice';
import type { WidgetSettings } from './widgetSettings';

export interface DashboardWidgetProps {
  widgetId: DashboardWidgetId;
  report: WidgetReport;
  settings: WidgetSettings;
  name: string;
  buttonLabel: string;
  viewButtonClicked?: () => void;
  children: ReactNode;
}

/** The frame of a widget: its card on the console, the bare content on the phone, or what keeps it from showing. */
export function DashboardWidget({ report, children, ...card }: DashboardWidgetProps) {
  const { t } = useTexts('global');
  const isConsole = useIsConsole();
  const { payload, problem, isLoading, reload } = report;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the app measures the page when a load starts or ends.
  useEffect(() => dispatchIntegrationEvent(INTEGRATION_EVENTS.dashboard.screenChange, {}), [isLoading]);

  if (problem === 'failed' && !(isConsole && payload)) {
    return (
      <WidgetNotice reload={reload}>
        {t('error-while-trying-process-request')} {t('please-try-again-later')}
      </WidgetNotice>
    );
  }
  // Figures that are there stay: newer ones come by themselves once there is a signal.
  if (problem === 'offline' && !payload) {
    return <WidgetNotice reload={reload}>{t('problems-with-internet-connection')}</WidgetNotice>;
  }
  if (isConsole) {
    return (
      <ConsoleWidgetCard report={report} {...card}>
        {children}
      </ConsoleWidgetCard>
    );
  }
  return <Content>{payload ? children : <WidgetLoadingSkeleton />}</Content>;
}

const Content = styled.div({
  containerType: 'inline-size',
  display: 'flex',
  flexDirection: 'column',
  flex: '1 0 1px',
  padding: '4px 8px',
});
