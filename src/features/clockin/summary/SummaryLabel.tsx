import Typography from '@mui/material/Typography';
import { useTexts } from '../../../i18n/useTexts';

export function SummaryLabel() {
  const { t } = useTexts('clockIn');
  return (
    <Typography variant="overline" component="h2" sx={{ margin: '0 16px' }}>
      {t('label-shift-summary')}
    </Typography>
  );
}
