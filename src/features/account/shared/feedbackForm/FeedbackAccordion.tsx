/*
 * Renders a list of headings that open and close their answers. A single `openId` holds the state,
 * so opening one closes the other, and clicking the open one sets it to undefined and closes them
 * all. Closed answers stay mounted and are merely hidden.
 */
import styled from '@emotion/styled';
import { type ReactNode, useId, useState } from 'react';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { ChevronDownIcon } from '../../../../ui/icons/ChevronIcons';

interface FeedbackAccordionProps {
  /**
   * The ids must differ within a list: they serve as React keys and decide which answer is open.
   */
  data: { id: string; title: string; content: ReactNode }[];
}

/** Questions, of which one at most shows its answer: at the start the first one. */
export function FeedbackAccordion({ data }: FeedbackAccordionProps) {
  // Read at the first render only, so later data doesn't move the open answer. An empty list gives
  // undefined.
  const [openId, setOpenId] = useState(data[0]?.id);
  // Keeps element ids apart when two accordions on a page both have an item "1".
  const prefix = useId();
  return data.map(({ id, title, content }) => {
    const isOpen = id === openId;
    return (
      <Item key={id}>
        <Heading>
          <Question
            aria-expanded={isOpen}
            aria-controls={prefix + id}
            onClick={() => setOpenId(isOpen ? undefined : id)}
          >
            {title}
            <ChevronDownIcon color="#8694AB" />
          </Question>
        </Heading>
        <Answer id={prefix + id} hidden={!isOpen}>
          {content}
        </Answer>
      </Item>
    );
  });
}

const Item = styled.div(({ theme }) => ({
  '& + &': { borderBlockStart: `1px solid ${theme.colors.itemBorder}` },
}));

const Heading = styled.h2({ margin: 0 });

/**
 * The arrow turns by `aria-expanded`, so it follows the state that screen readers are told.
 */
const Question = styled(PlainButton)({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
  width: '100%',
  minHeight: 56,
  paddingBlock: 12,
  color: '#000',
  fontSize: '0.875rem',
  lineHeight: 1.4,
  fontWeight: 400,
  textAlign: 'start',
  svg: { transition: 'transform 200ms' },
  '&[aria-expanded=true]': { fontWeight: 500, svg: { transform: 'rotate(180deg)' } },
});

const Answer = styled.div({
  paddingBlockEnd: 16,
  color: '#000',
  fontSize: '0.875rem',
  lineHeight: 1.5,
});
