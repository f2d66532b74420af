/*
 * Lists the notification types, each with its initial, its label, a switch and a button for more
 * information. The list holds no switch state: it reads the state from the rows and reports a
 * change to the parent. The information dialog is loaded only when someone asks for it.
 */
import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { IosSwitch } from '../../../ui/controls/IosSwitch';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';
import { ListItems } from '../../../ui/feedback/ListItems';
import { InfoIcon } from '../../../ui/icons/InfoIcon';
import { touchArea } from '../../../ui/theme/touchArea';
import type { NotificationSubscription } from '../../person/state/notificationsCenterSlice';

interface NotificationJobTypeListProps {
  /**
   * `jobType` identifies a row in the list, so it has to be unique among them.
   */
  rows: NotificationSubscription[];
  /**
   * Gets the whole row along with the new state, so the parent can save a changed copy of it. The
   * switch shows what `rows` says, so the parent has to bring the change back through them.
   */
  onSwitchChange: (row: NotificationSubscription, isOn: boolean) => void;
}

/**
 * Keeps the dialog's code out of the first load. The import runs when a dialog is opened, and
 * later calls get the module that is already loaded.
 */
const loadInfo = async () => (await import('./NotificationInfoDialog')).NotificationInfoDialog;

/** One switch for each type of notification: by e-mail on the console, by push on a phone. */
export function NotificationJobTypeList({ rows, onSwitchChange }: NotificationJobTypeListProps) {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const openDialog = useOwnDialog();
  return (
    <List>
      <ListItems items={rows} keyOf={({ jobType }) => jobType}>
        {(row) => (
          <Row>
            <Initial aria-hidden>{row.label?.[0]}</Initial>
            <span>{row.label}</span>
            <IosSwitch
              aria-label={row.label}
              checked={isConsole ? row.isEmailSubscribed : row.isPushNotificationSubscribed}
              onChange={(_event, isOn) => onSwitchChange(row, isOn)}
            />
            <InfoButton
              aria-label={`${t('NotificationInfoTitle')}: ${row.label}`}
              aria-haspopup="dialog"
              onClick={() => openDialog(loadInfo, { jobType: row.jobType, label: row.label })}
            >
              <InfoIcon size={20} />
            </InfoButton>
          </Row>
        )}
      </ListItems>
    </List>
  );
}

const List = styled.div({ width: 'calc(100% - 32px)', maxWidth: 400 });

/**
 * The label takes the free width and may break inside a long word, so it cannot push the switch
 * out of the row. The initial is a `b`, which this rule does not touch.
 */
const Row = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  minHeight: 56,
  borderBlockEnd: `1px solid ${theme.colors.divider}`,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  '& > span': { flex: 1, overflowWrap: 'anywhere' },
}));

/**
 * Without `flexShrink: 0` a long label could squeeze the circle into an oval.
 */
const Initial = styled.b(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 32,
  height: 32,
  borderRadius: '50%',
  background: '#eceefa',
  color: theme.colors.tavrinCtaColor,
  fontWeight: 500,
}));

/**
 * `touchArea` is spread first, so the properties below win where both set the same one.
 */
const InfoButton = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  display: 'flex',
  marginInlineStart: 8,
  color: theme.colors.primary,
}));
