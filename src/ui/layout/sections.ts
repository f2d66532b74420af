import styled from '@emotion/styled';

/** A column in the middle of the page. */
export const CenteredSection = styled.section<{ extraTopSpacing?: boolean }>(({ extraTopSpacing }) => ({
  width: '100%',
  maxWidth: 650,
  margin: `${extraTopSpacing ? 8 : 0}px auto 0`,
}));

/** Room at the end of a page, so that its last lines can be scrolled clear of what floats above them. */
export const SectionSpacer = styled.div({ flexShrink: 0, height: 100 });
