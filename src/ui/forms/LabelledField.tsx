import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';

interface LabelledFieldProps {
  /** The field's name in the form around it. */
  name: string;
  /** Its placeholder, which names it while it is empty. */
  label: string;
  /** Leaves room for another one beside it. */
  halved?: boolean;
  children: ReactNode;
}

/** Says what a field is once something stands in the place of its placeholder. */
export function LabelledField({ name, label, halved, children }: LabelledFieldProps) {
  const isFilled = Boolean(useWatch({ name }));
  return (
    <Box halved={halved}>
      <Label aria-hidden isShown={isFilled}>
        {label}
      </Label>
      {children}
    </Box>
  );
}

/** As high as a field with a line for its error. */
const Box = styled.div<{ halved?: boolean }>(({ halved }) => ({
  width: halved ? '49%' : '100%',
  minHeight: '4.6rem',
}));

const Label = styled.div<{ isShown: boolean }>(({ theme, isShown }) => ({
  color: theme.colors.historyRecordDescription,
  fontSize: '0.75rem',
  lineHeight: 1.4,
  visibility: isShown ? undefined : 'hidden',
}));
