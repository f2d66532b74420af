import styled from '@emotion/styled';
import { i18n } from '../../i18n/i18n';
import { SkeletonCards } from './SkeletonCards';
import { Spinner, type SpinnerProps } from './Spinner';

interface LoaderProps {
  color?: SpinnerProps['color'];
  /** Covers the whole page (or, with `locallyBlocked`, the nearest positioned box) until it is gone. */
  blocking?: boolean;
  locallyBlocked?: boolean;
  bgColor?: string;
  loaderType?: 'skeleton';
}

export function Loader({ blocking = true, locallyBlocked, bgColor, loaderType, color }: LoaderProps) {
  // Not with `useTexts`: the loader itself would wait for the texts.
  const label = i18n.t('global:loading');
  if (loaderType === 'skeleton') return <SkeletonCards label={label} />;
  // White shows on the dimmed cover only, never on a page.
  const ring = <Spinner color={color ?? (blocking ? 'secondary' : 'primary')} label={label} />;
  if (!blocking) return <Centre>{ring}</Centre>;
  return (
    <Cover style={{ position: locallyBlocked ? 'absolute' : 'fixed', background: bgColor }}>{ring}</Cover>
  );
}

const Centre = styled.div(({ theme }) => ({ ...theme.flexCenter, minHeight: 100 }));

const Cover = styled(Centre)({ inset: 0, zIndex: 2000, background: 'rgba(0, 0, 0, 0.2)' });
