/*
 * Gathers the small pieces from which the assistant's views are built, mostly styles laid over
 * plain elements or MUI components. The spinner and the badge also bring a translated text.
 */
import styled from '@emotion/styled';
import CircularProgress from '@mui/material/CircularProgress';
import FormControl from '@mui/material/FormControl';
import InputLabel from '@mui/material/InputLabel';
import TextField from '@mui/material/TextField';
import { i18n } from '../../../i18n/i18n';
import { useTexts } from '../../../i18n/useTexts';
import { COPILOT_COLOR } from './copilotVocabulary';

/** Joins the lower edge of the field above it. */
export const CopilotPanel = styled.div<{ isMobile?: boolean }>(({ isMobile }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  padding: 20,
  border: isMobile ? 0 : '1px solid #c4cdd5',
  borderTop: 0,
  borderRadius: '0 0 4px 4px',
  background: '#f5f5f5',
}));

/**
 * The border sits on the outer element, so the outline that MUI draws with a fieldset is switched
 * off; otherwise there would be two frames.
 */
export const CopilotTextField = styled(TextField)({
  border: '1px solid #dfe3e8',
  borderRadius: 4,
  background: '#fff',
  '& .MuiInputBase-root': { fontSize: '0.875rem' },
  '& fieldset': { border: 0 },
});

/**
 * MUI stacks the parts of a form control in a column. The row puts the label beside the field,
 * together with CopilotInputLabel, which gives up its floating position.
 */
export const CopilotFormControl = styled(FormControl)({ flexDirection: 'row', alignItems: 'center' });

/** Stays beside its field. */
export const CopilotInputLabel = styled(InputLabel)({ position: 'static', transform: 'none' });

export const CopilotCaption = styled.p({
  margin: 0,
  color: '#637381',
  fontSize: '0.6875rem',
  fontWeight: 300,
  whiteSpace: 'pre-line',
});

/**
 * Hover and focus are named too, so that a general link style doesn't bring the underline back
 * there.
 */
export const CopilotLink = styled.a({ '&, &:hover, &:focus': { textDecoration: 'none' } });

export function CopilotSpinner({ size = 24 }: { size?: number }) {
  // Without the shrinking arc only the rotation is left to animate, which stays smoother while the
  // page is busy.
  return (
    <CircularProgress
      size={size}
      disableShrink
      aria-label={i18n.t('global:loading')}
      style={{ color: COPILOT_COLOR }}
    />
  );
}

export function CopilotBetaBadge() {
  const { t } = useTexts('chatCopilot');
  return <Pill>{t('copilot-beta')}</Pill>;
}

const Pill = styled.span({
  marginInlineStart: 10,
  padding: '2px 8px',
  borderRadius: 20,
  background: '#b4e0fa',
  color: '#000',
  fontSize: '0.75rem',
  textTransform: 'uppercase',
});
