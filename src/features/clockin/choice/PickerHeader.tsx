/*
 * Provides the top of a picker: title, back button and search field. The search text belongs to
 * the parent, which gets each change through `onSearch` and passes the new text back in.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { ChevronLeftIcon } from '../../../ui/icons/ChevronIcons';

interface PickerHeaderProps {
  title: string;
  placeholder: string;
  /**
   * The field shows exactly this value, so a parent that ignores `onSearch` would freeze it.
   * Clearing reports an empty string.
   */
  search: string;
  onSearch: (text: string) => void;
  onBack: () => void;
}

/** The way back from a list, and a field to find something in it. */
export function PickerHeader({ title, placeholder, search, onSearch, onBack }: PickerHeaderProps) {
  const { t } = useTexts('clockIn');
  return (
    <Header>
      {/* Screen readers begin with the title, though it stands below the search. */}
      <Title>{title}</Title>
      <Row>
        <BackButton onClick={onBack}>
          <ChevronLeftIcon color="currentColor" /> {t('button-label-back')}
        </BackButton>
        <SearchInput
          value={search}
          placeholder={placeholder}
          onChange={({ target }) => onSearch(target.value)}
          onClear={() => onSearch('')}
        />
      </Row>
    </Header>
  );
}

/**
 * The reversed column draws the row above the title while the title stays first in the document.
 */
const Header = styled.header({ display: 'flex', flexDirection: 'column-reverse' });

/**
 * The last child is the search field, which takes the width that the back button leaves. Anything
 * added behind it would take over that style.
 */
const Row = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  padding: '8px 16px',
  '& > :last-child': { flex: 1, minHeight: 44 },
});

const BackButton = styled(PlainButton)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  minHeight: 44,
  color: theme.colors.primary,
}));

const Title = styled.h1({ margin: '4px 16px', fontSize: '1rem', fontWeight: 700 });
