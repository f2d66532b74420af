import { useEffect, useEffectEvent } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { EXPANDED_WIDGET_HEIGHT } from './widgetHeights';

const LEAST_HEIGHT = 300;

/** Tells how high the page is, now and whenever that changes. Screens to choose or type on get more room. */
export function useHeightReport(report: (height: number) => void) {
  const { t } = useTexts('clockIn');
  const reportHeight = useEffectEvent(() => {
    const text = document.body.textContent ?? '';
    const expandedTexts = [
      t('label-select-location'),
      t('label-select-work-role'),
      t('button-label-submit'),
      t('button-label-clock-in-anyway'),
    ];
    // A text without a translation is empty, and would be found everywhere.
    const isExpanded = expandedTexts.some((expanded) => expanded && text.includes(expanded));
    const height = Math.ceil(document.body.getBoundingClientRect().height);
    report(Math.max(LEAST_HEIGHT, height + (isExpanded ? EXPANDED_WIDGET_HEIGHT : 0)));
  });
  useEffect(() => {
    const observer = new ResizeObserver(() => reportHeight());
    observer.observe(document.body);
    return () => observer.disconnect();
  }, []);
}
