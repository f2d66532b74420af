/*
 * Defines the section shape that both layouts share and draws it as a single column. The list
 * holds no state: a switch shows the value it is given and passes a change to the section's own
 * handler.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { IosSwitch } from '../../../ui/controls/IosSwitch';

/** One block of the screen: a switch, or any other content. */
export interface SettingsSection {
  /**
   * Serves as the React key in both layouts, so it has to be unique within a list.
   */
  id: string;
  title: ReactNode;
  description?: string;
  /**
   * The value stays with whoever builds the section, so a change that is refused leaves the switch
   * as it was.
   */
  switchRow?: { text: string; value: boolean; onChange: (isChecked: boolean) => void };
  content?: ReactNode;
}

/** The phone's layout. */
export function SettingsSectionList({ sections }: { sections: SettingsSection[] }) {
  // Unlike in the cards, the switch's text is its visible label here, so it isn't repeated as a
  // description.
  return (
    <Page>
      {sections.map(({ id, title, description, switchRow, content }) => (
        <section key={id}>
          <Heading>{title}</Heading>
          {description && <Description>{description}</Description>}
          <Content>
            {switchRow && (
              <SwitchRow>
                <IosSwitch
                  label={switchRow.text}
                  checked={switchRow.value}
                  onChange={(_event, isChecked) => switchRow.onChange(isChecked)}
                />
              </SwitchRow>
            )}
            {content}
          </Content>
        </section>
      ))}
    </Page>
  );
}

/**
 * Emotion writes both heights in this order: browsers that don't know `dvh` keep `100vh`, the
 * others use the second.
 */
const Page = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  gap: 24,
  minHeight: ['100vh', '100dvh'],
  paddingBlock: 24,
  background: theme.profileManagement.background,
}));

const Heading = styled.h2({
  margin: '0 16px 8px',
  color: '#53585f',
  fontSize: '0.75rem',
  fontWeight: 500,
  textTransform: 'uppercase',
});

const Description = styled.p({
  margin: '0 16px 8px',
  color: '#53585f',
  fontSize: '0.75rem',
  lineHeight: 1.4,
});

const Content = styled.div(({ theme }) => ({
  borderBlock: `1px solid ${theme.colors.divider}`,
  background: '#fff',
}));

/** The text at the start of the row, and the switch at its end. */
const SwitchRow = styled.div(({ theme }) => ({
  padding: 16,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  label: { display: 'flex', flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 16 },
}));
