/*
 * Samples of tabs, step dots and screen headers. Tabs and dots are controlled from outside, so
 * local state here feeds their `onChange` back into them; the headers get callbacks that do
 * nothing.
 */
import { useState } from 'react';
import { ScreenHeader } from '../../../src/ui/layout/ScreenHeader';
import { StepDots } from '../../../src/ui/navigation/StepDots';
import { TabsBar } from '../../../src/ui/navigation/TabsBar';

const TABS = [
  { value: 'announcements', label: 'Announcements', showBadge: true },
  { value: 'chat', label: 'Chat' },
];

export const exhibits = {
  TabsBar: () => (
    <>
      <Tabs tabs={TABS} />
      <Tabs tabs={TABS} fullWidth />
      <Tabs
        tabs={['Everybody', 'Bakers', 'Baristas', 'Drivers', 'Cleaners'].map((label) => ({
          label,
          value: label,
        }))}
      />
      <Tabs tabs={TABS} disabled />
    </>
  ),
  StepDots: () => {
    // Only the second row of dots uses this state. The first stays at step 0 and has no
    // `onChange`.
    const [step, setStep] = useState(1);
    return (
      <>
        <StepDots steps={4} activeStep={0} />
        <StepDots steps={4} activeStep={step} onChange={setStep} />
      </>
    );
  },
  ScreenHeader: () => (
    <>
      <ScreenHeader title="Time off" close={() => undefined} />
      <ScreenHeader title="Request time off and cash-out" back={() => undefined} done={() => undefined} />
      <ScreenHeader title="Saving" back={() => undefined} done={() => undefined} disabled />
    </>
  ),
};

/**
 * `TabsBar<string>` fixes the type parameter, so that `Parameters` yields props with string
 * values.
 */
function Tabs(props: Omit<Parameters<typeof TabsBar<string>>[0], 'tab' | 'onChange'>) {
  const [tab, setTab] = useState('chat');
  // `label` stands before the spread, so a caller can replace it; `tab` and `onChange` stand after
  // it, so the local state wins.
  return <TabsBar label="Messages" {...props} tab={tab} onChange={setTab} />;
}
