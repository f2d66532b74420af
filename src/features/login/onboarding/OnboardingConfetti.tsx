/*
 * Lays a canvas over the whole window and lets `dropConfetti` draw on it once, after the first
 * render.
 */
import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { dropConfetti } from './dropConfetti';

export function OnboardingConfetti() {
  const canvas = useRef<HTMLCanvasElement>(null);
  // What `dropConfetti` returns becomes the cleanup that React runs when the component goes away.
  useEffect(() => (canvas.current ? dropConfetti(canvas.current) : undefined), []);
  return <Sky ref={canvas} aria-hidden />;
}

/**
 * Taps pass through to the buttons underneath.
 */
const Sky = styled.canvas({
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
});
