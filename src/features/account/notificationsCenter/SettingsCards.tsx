/*
 * Lays the sections out as wrapping cards, each with its heading, explanation, optional switch and
 * content. A section with a switch becomes a full-width row; the others share the remaining lines.
 */
import styled from '@emotion/styled';
import { IosSwitch } from '../../../ui/controls/IosSwitch';
import type { SettingsSection } from './SettingsSectionList';

interface SettingsCardsProps {
  sections: SettingsSection[];
  disabled: boolean;
}

/** The console's layout: the first card across the page, the others side by side. */
export function SettingsCards({ sections, disabled }: SettingsCardsProps) {
  // The switch's text stands in as the explanation when a section has no description. It is then
  // plain text beside the switch, so the switch needs the same words as its `aria-label`.
  return (
    <Page>
      {sections.map(({ id, title, description, switchRow, content }) => (
        <Card key={id} isRow={Boolean(switchRow)}>
          <div>
            <Heading>{title}</Heading>
            <Explainer>{description ?? switchRow?.text}</Explainer>
          </div>
          {switchRow && (
            <IosSwitch
              aria-label={switchRow.text}
              checked={switchRow.value}
              disabled={disabled}
              onChange={(_event, isChecked) => switchRow.onChange(isChecked)}
            />
          )}
          {content}
        </Card>
      ))}
    </Page>
  );
}

const Page = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'start',
  gap: theme.profileManagement.gridGap,
  padding: theme.profileManagement.gridGap,
  background: theme.profileManagement.background,
}));

/**
 * In 1000px of room a card starts at 490 - 20 = 470px, so two fit side by side. In 700px the
 * minimum of 380px applies, and two cards no longer fit on one line.
 */
const Card = styled.section<{ isRow: boolean }>(({ theme, isRow }) => ({
  ...theme.profileManagement.section,
  flex: isRow ? '1 0 100%' : '1 1 calc(49% - 20px)',
  minWidth: 'min(100%, 380px)',
  ...(isRow && { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 16 }),
}));

const Heading = styled.h2(({ theme }) => ({
  margin: '0 0 4px',
  color: theme.colors.title,
  fontSize: '1rem',
  fontWeight: 500,
}));

const Explainer = styled.p({ margin: 0, color: '#53585f', fontSize: '0.75rem', lineHeight: 1.4 });
