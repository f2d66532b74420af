/*
 * Draws one device as a summary line with a toggle and, while open, its dates, its name and its
 * actions. It holds no state: the parent says whether it is open and changes that through toggle.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronDownIcon } from '../../../ui/icons/ChevronIcons';
import { touchArea } from '../../../ui/theme/touchArea';
import type { TrustedDevice } from '../api/securityCenterApi';
import { DeviceActions } from './DeviceActions';
import { SecurityRow } from './SecurityRow';
import { DesktopIcon, PhoneDeviceIcon } from './securityIcons';

/**
 * The parent binds toggle to this device, so it takes no id.
 */
interface DeviceRowProps {
  device: TrustedDevice;
  isOpen: boolean;
  toggle: () => void;
}

/** A device that somebody has signed in on; open, it says when, and what can be done. */
export function DeviceRow({ device, isOpen, toggle }: DeviceRowProps) {
  // The toggle's spoken label names the device, as the visible text is the same in each row. If
  // the name is empty the type stands in: an iOS device is read as the details text followed by ":
  // iOS".
  const { t } = useTexts('securityCenter');
  return (
    <Row>
      <Summary>
        <IconBox>{DEVICE_ICONS[device.deviceType]}</IconBox>
        <span>{device.deviceType}</span>
        <Toggle
          aria-label={`${t('details')}: ${device.deviceNameAndBrowserVersion || device.deviceType}`}
          aria-expanded={isOpen}
          onClick={toggle}
        >
          {t('details')}
          <ChevronDownIcon style={{ rotate: isOpen ? '180deg' : undefined }} />
        </Toggle>
      </Summary>
      {isOpen && (
        <Details>
          <div>
            <p>{t('last-activity-date', { date: device.loggedInAtLastTime })}</p>
            <p>{t('first-sign-in', { date: device.loggedInAtFirstTime })}</p>
            <p>{device.deviceNameAndBrowserVersion}</p>
          </div>
          <DeviceActions device={device} />
        </Details>
      )}
    </Row>
  );
}

/**
 * A type that isn't listed gives undefined, and React draws nothing for it; the fixed width of
 * IconBox still keeps the text in line.
 */
const DEVICE_ICONS: Record<string, ReactNode> = {
  Android: <PhoneDeviceIcon />,
  iOS: <PhoneDeviceIcon />,
  Desktop: <DesktopIcon />,
};

/**
 * Overrides the direction of SecurityRow, so the details stand below the summary on the console
 * too.
 */
const Row = styled(SecurityRow)({ flexDirection: 'column', alignItems: 'stretch', gap: 12 });

const Summary = styled.div({ display: 'flex', alignItems: 'center' });

const IconBox = styled.span({ display: 'flex', flex: 'none', width: 30 });

/**
 * What follows touchArea wins over it where both set a property. The automatic margin pushes the
 * toggle to the far end of the line.
 */
const Toggle = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  marginInlineStart: 'auto',
  color: theme.colors.tableCell,
}));

/**
 * Breaking anywhere keeps a long device name without spaces from widening the page.
 */
const Details = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'row' : 'column',
  justifyContent: 'space-between',
  gap: 16,
  paddingBlockStart: 12,
  borderBlockStart: `1px solid ${theme.colors.itemBorder}`,
  color: theme.colors.tableCell,
  '& p': { margin: 0, lineHeight: 1.7, overflowWrap: 'anywhere' },
}));
