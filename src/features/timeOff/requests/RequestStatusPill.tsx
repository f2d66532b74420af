/*
 * Looks up a request's status in a fixed table and draws the matching words in a coloured pill;
 * without a matching entry it draws nothing.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { TimeOffRequestStatus } from '../api/timeOffRecords';

const RED = { background: '#D32F2F', color: '#fff' };

/**
 * The Record type asks for an entry for each member of the enum, so a status added there won't
 * compile until it has a text and colours here. The texts carry their namespace and are translated
 * when drawn.
 */
const LOOKS: Record<TimeOffRequestStatus, { text: string; style: { background: string; color: string } }> = {
  [TimeOffRequestStatus.APPROVED]: {
    text: 'timeOff:request-status-approved',
    style: { background: '#43A047', color: '#000' },
  },
  [TimeOffRequestStatus.CANCELED]: { text: 'timeOff:request-status-canceled', style: RED },
  [TimeOffRequestStatus.DECLINED]: { text: 'timeOff:request-status-declined', style: RED },
  [TimeOffRequestStatus.PENDING]: {
    text: 'timeOff:request-status-pending',
    style: { background: '#F0A732', color: '#000' },
  },
};

/** Nothing for a status that we don't know. */
export function RequestStatusPill({ status }: { status?: TimeOffRequestStatus }) {
  const { t } = useTexts('timeOff');
  const look = status && LOOKS[status];
  return look && <Pill style={look.style}>{t(look.text)}</Pill>;
}

const Pill = styled.span({ marginTop: 4, padding: '3px 12px', borderRadius: 100, fontSize: '0.75rem' });
