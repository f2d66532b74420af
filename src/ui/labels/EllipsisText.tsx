import styled from '@emotion/styled';
import { type HTMLAttributes, useLayoutEffect, useRef, useState } from 'react';
import { Tooltip } from './Tooltip';

interface EllipsisTextProps extends HTMLAttributes<HTMLSpanElement> {
  text: string;
  /** Looks like a link. */
  clickable?: boolean;
  /** Breaks into lines instead. */
  noEllipsis?: boolean;
}

/** One line of text. When there is no room for all of it, a tooltip has the rest. */
export function EllipsisText({ text, ...props }: EllipsisTextProps) {
  const box = useRef<HTMLSpanElement>(null);
  const [isCut, setIsCut] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another measure.
  useLayoutEffect(() => {
    if (box.current) setIsCut(box.current.scrollWidth > box.current.clientWidth);
  }, [text]);
  return (
    <Tooltip
      content={isCut && text}
      target={
        // An English name on a Hebrew page is cut at its end too, not at its start.
        <Line ref={box} dir={props.noEllipsis ? undefined : 'auto'} {...props}>
          {text}
        </Line>
      }
    />
  );
}

const Line = styled.span<Pick<EllipsisTextProps, 'clickable' | 'noEllipsis'>>(
  ({ theme, clickable, noEllipsis }) => ({
    display: 'inline-block',
    maxWidth: '100%',
    overflow: 'hidden',
    overflowWrap: 'anywhere',
    verticalAlign: 'bottom',
    ...(!noEllipsis && theme.ellipsis),
    ...(clickable && { cursor: 'pointer', textDecoration: 'underline' }),
  }),
);
