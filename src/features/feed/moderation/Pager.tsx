/*
 * Translates between a page index that counts from 0 outside and the pagination, which counts from
 * 1. For page 2 of 5 the label reads "3 / 5", and a click on 5 calls setPage(4).
 */
import Pagination from '@mui/material/Pagination';
import { useTexts } from '../../../i18n/useTexts';
import { tokens } from '../../../ui/theme/tokens';

interface PagerProps {
  /** From 0. */
  page: number;
  pageCount: number | null;
  setPage: (page: number) => void;
}

/** Leads to the other pages of a list. */
export function Pager({ page, pageCount, setPage }: PagerProps) {
  const { t } = useTexts('global');
  // Null and 0 both draw nothing; a single page still gets its pager.
  if (!pageCount) return null;
  return (
    <Pagination
      variant="outlined"
      count={pageCount}
      page={page + 1}
      // In place of the toolkit's own name, which is English everywhere.
      aria-label={`${page + 1} / ${pageCount}`}
      onChange={(_, chosen) => setPage(chosen - 1)}
      getItemAriaLabel={(type, number) => {
        // By default the toolkit shows no buttons for the first and last page, so the button that
        // is neither a page nor 'next' is 'previous'.
        if (type === 'page') return String(number);
        return type === 'next' ? t('next') : t('previous');
      }}
      sx={LOOK}
    />
  );
}

/**
 * Hover and focus are named too, or the toolkit's own colours for them would replace these.
 */
const LOOK = {
  display: 'flex',
  justifyContent: 'center',
  py: 2,
  '& .MuiPaginationItem-root.Mui-selected': {
    '&, &:hover, &.Mui-focusVisible': {
      background: tokens.colors.tavrinCtaColor,
      color: tokens.colors.bgMain,
    },
  },
};
