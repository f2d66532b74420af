/*
 * Lays the benefits out side by side in a strip that scrolls sideways and snaps to one slide at a
 * time. It keeps no position itself: the caller holds that through `useSlides`, whose props land
 * on the strip. Captions can be left out in two steps, first the titles, then the texts too.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { AuthText } from '../../person/shared/AuthText';

interface BenefitSlidesProps extends ComponentProps<'div'> {
  /**
   * Titles must differ from one another, for they are the keys of the slides. The first one also
   * names the region, even when no titles are drawn.
   */
  benefits: { title: string; text: string; imgUrl: string }[];
  /** What stands below the pictures. */
  captions?: 'full' | 'text' | 'none';
}

/** Takes the `stripProps` of `useSlides`. */
export function BenefitSlides({ benefits, captions = 'full', ...stripProps }: BenefitSlidesProps) {
  return (
    <Strip role="region" aria-label={benefits[0]?.title} tabIndex={0} {...stripProps}>
      {benefits.map(({ title, text, imgUrl }) => (
        <Slide key={title}>
          <Picture src={imgUrl} alt="" draggable={false} />
          {captions === 'full' && (
            <AuthText>
              <b>{title}</b>
            </AuthText>
          )}
          {captions !== 'none' && <AuthText as="p">{text}</AuthText>}
        </Slide>
      ))}
    </Strip>
  );
}

const Strip = styled.div({
  display: 'flex',
  width: '100%',
  overflowX: 'auto',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
  cursor: 'grab',
  userSelect: 'none',
});

/**
 * Neither grows nor shrinks, so that one slide fills the strip exactly. `scrollSnapStop` keeps a
 * fast swipe from running past a slide.
 */
const Slide = styled.section({
  display: 'flex',
  flex: '0 0 100%',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 12,
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
});

/** As high as there is room: what stands below it stays on the screen. */
const Picture = styled.img({ width: '100%', height: 'min(400px, 40vh)', objectFit: 'contain' });
