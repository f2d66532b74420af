import styled from '@emotion/styled';
import { type PointerEvent, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';

export type ReadBar = (event: PointerEvent, label: string, value: number) => void;

/** Gives a box below the pointer that says what a bar stands for, and the handler for the bars that fills it. */
export function useBarTip() {
  const { t } = useTexts('dashboard');
  const [tip, setTip] = useState<{ left: number; top: number; text: string }>();
  const readBar: ReadBar = ({ type, clientX, clientY }, label, value) => {
    const text = `${label} ${t('hrs', { count: value })}`;
    setTip(type === 'pointerleave' ? undefined : { left: clientX, top: clientY + 30, text });
  };
  return { tip: tip && <Tip style={{ left: tip.left, top: tip.top }}>{tip.text}</Tip>, readBar };
}

const Tip = styled.div({
  position: 'fixed',
  zIndex: 5,
  padding: '4px 8px',
  borderRadius: 4,
  background: '#fff',
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  fontSize: '0.75rem',
  pointerEvents: 'none',
});
