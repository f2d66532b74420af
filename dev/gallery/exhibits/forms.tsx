/*
 * Sets out the form controls, in many cases once per design, with sample options and a few preset
 * values. Thin wrappers hold the value of each controlled input; the props that an exhibit passes
 * set the look and the starting value, after which the state takes over. The two address selects
 * are linked, as the chosen country is passed to the one for states.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { Button } from '../../../src/ui/buttons/Button';
import { ChipSelect } from '../../../src/ui/forms/ChipSelect';
import { LabeledCheckbox } from '../../../src/ui/forms/LabeledCheckbox';
import { OptionSelect } from '../../../src/ui/forms/OptionSelect';
import { RadioOption } from '../../../src/ui/forms/RadioOption';
import { StyledTextField } from '../../../src/ui/forms/StyledTextField';
import { VerificationCodeInput } from '../../../src/ui/forms/VerificationCodeInput';
import { TimePicker, type TimePickerProps } from '../../../src/ui/time/TimePicker';
import { Row } from './Row';

/**
 * A small block without a colour of its own; each role sets the background inline.
 */
const Square = styled.span({ display: 'inline-block', width: 12, height: 12, borderRadius: 2 });

/**
 * The long label tests how a select deals with text wider than itself, and Holiday is the one
 * option that cannot be chosen.
 */
const SHIFTS = [
  { label: 'Early', value: 1 },
  { label: 'Late', value: 2 },
  { label: 'Night, with the long hand-over to the morning crew', value: 3 },
  { label: 'Holiday', value: 4, disabled: true },
];

/**
 * Array.from walks the string letter by letter and gives 17 roles with values 0 to 16. The hue
 * moves 21 degrees per role and ends at 336, short of a full circle, so no two roles share a
 * colour. The first value is 0, so code that uses these roles must not take a falsy value for no
 * choice.
 */
const ROLES = Array.from('ABCDEFGHIJKLMNOPQ', (name, index) => ({
  label: `Team ${name}`,
  value: index,
  icon: <Square style={{ background: `hsl(${index * 21} 70% 50%)` }} />,
}));

export const exhibits = {
  // The boolean is turned into a string because React keys are typed as strings or numbers.
  StyledTextField: () =>
    [false, true].map((isNewDesign) => (
      <Row key={String(isNewDesign)}>
        <StyledTextField isNewDesign={isNewDesign} label="Name" defaultValue="Maya Ortiz" required />
        <StyledTextField isNewDesign={isNewDesign} label="Phone" placeholder="Add a number" />
        <StyledTextField isNewDesign={isNewDesign} label="E-mail" defaultValue="maya@" error />
        <StyledTextField isNewDesign={isNewDesign} label="Employer" defaultValue="Harbor Café" disabled />
        <StyledTextField isNewDesign={isNewDesign} label="Note" multiline rows={3} helperText="For Luis" />
      </Row>
    )),
  LabeledCheckbox: () =>
    [true, false].map((classic) => (
      <Row key={String(classic)}>
        <LabeledCheckbox classic={classic} label="Unchecked" />
        <LabeledCheckbox classic={classic} label="Checked" defaultChecked />
        <LabeledCheckbox classic={classic} label="Error" error />
        <LabeledCheckbox classic={classic} label="Error, checked" error defaultChecked />
        <LabeledCheckbox classic={classic} label="Disabled" disabled defaultChecked />
      </Row>
    )),
  // Both options carry the same name, which is what makes native radio buttons exclude one
  // another.
  RadioOption: () => (
    <>
      <RadioOption label="This location" name="location" defaultChecked />
      <RadioOption label="All locations" name="location" />
    </>
  ),
  // Preset numbers refer to the value of an option, not to its position: 3 picks the long night
  // shift in SHIFTS, but Team D in ROLES, where counting starts at 0.
  OptionSelect: () => (
    <>
      {[false, true].map((isNewDesign) => (
        <Row key={String(isNewDesign)}>
          <ShiftSelect isNewDesign={isNewDesign} label="Shift" required />
          <ShiftSelect isNewDesign={isNewDesign} label="Shift" value={3} />
          <ShiftSelect isNewDesign={isNewDesign} label="Shift" error helperText="Choose one" />
          <ShiftSelect isNewDesign={isNewDesign} label="Shift" value={1} disabled />
          <ShiftsSelect isNewDesign={isNewDesign} />
        </Row>
      ))}
      <Row>
        <ShiftSelect label="Role" options={ROLES} value={3} menuPlacement="top" height={60} />
      </Row>
      <Address />
    </>
  ),
  ChipSelect: () => (
    <>
      <Recipients />
      <Recipients error="Choose somebody" />
      <Recipients disabled />
    </>
  ),
  VerificationCodeInput: Codes,
  // Times are minutes from midnight: 570 is 9:30, and the limits 480 and 1020 are the 8 and 17 of
  // the label. A value above 1440 falls on the next day, so 1500 is 1:00. It appears with and
  // without showNextDay to compare the two.
  TimePicker: () =>
    [false, true].map((isNewDesign) => (
      <Row key={String(isNewDesign)}>
        <Time isNewDesign={isNewDesign} label="Start" value={570} />
        <Time isNewDesign={isNewDesign} label="Start, from 8 to 17" minTime={480} maxTime={1020} />
        <Time isNewDesign={isNewDesign} label="End" value={1500} />
        <Time isNewDesign={isNewDesign} label="End, or the next day" value={1020} showNextDay />
        <Time isNewDesign={isNewDesign} label="End, next day" value={1500} showNextDay />
        <Time isNewDesign={isNewDesign} label="Break" error />
        <Time isNewDesign={isNewDesign} label="Approved" value={1500} disabled />
      </Row>
    )),
};

/**
 * The fixed props follow the spread, so a step, onChange or sx given by an exhibit has no effect.
 * TimePickerProps still allows them, and the type checker will not warn.
 */
function Time({ value: initialValue, ...look }: TimePickerProps) {
  const [value, setValue] = useState(initialValue);
  return <TimePicker {...look} step={15} value={value} onChange={setValue} sx={{ width: 140 }} />;
}

/**
 * SHIFTS comes before the spread and so is just a default, which the Role select replaces with
 * ROLES. By contrast isMulti comes after it, so this wrapper stays a single choice whatever is
 * passed.
 */
function ShiftSelect({ value: initialValue, ...look }: Parameters<typeof OptionSelect<number>>[0]) {
  // The cast narrows the wider value type of OptionSelect to the single-choice case, the only one
  // that this wrapper handles.
  const [value, setValue] = useState(initialValue as number | undefined);
  return <OptionSelect options={SHIFTS} {...look} isMulti={false} value={value} onChange={setValue} />;
}

function Recipients(look: { error?: string; disabled?: boolean }) {
  // With an error the list starts empty, to fit the message Choose somebody; otherwise Teams A to
  // E are chosen. The message is a fixed prop and stays after somebody is picked.
  const [chosen, setChosen] = useState(look.error ? [] : ROLES.slice(0, 5));
  return (
    <ChipSelect
      {...look}
      placeholder="To"
      options={ROLES}
      value={chosen}
      onChange={setChosen}
      labelOf={({ label }) => label}
      footer={<Button label="Load more" />}
    />
  );
}

function ShiftsSelect({ isNewDesign }: { isNewDesign: boolean }) {
  // Starts with Early and Late. The state also allows undefined, so that the setter can be passed
  // straight to onChange if the select reports no choice that way.
  const [values, setValues] = useState<number[] | undefined>([1, 2]);
  return (
    <OptionSelect
      isNewDesign={isNewDesign}
      label="Shifts"
      isMulti
      options={SHIFTS}
      value={values}
      onChange={setValues}
    />
  );
}

function Address() {
  // Undefined until a country is picked, and the state select receives that same undefined in the
  // meantime.
  const [country, setCountry] = useState<string>();
  const [state, setState] = useState<string>();
  return (
    <Row>
      <OptionSelect
        useTextField
        isWithoutSession
        required
        optionSet="country"
        placeholder="Country"
        width={260}
        value={country}
        onChange={setCountry}
      />
      <OptionSelect
        useTextField
        isWithoutSession
        optionSet="state"
        country={country}
        placeholder="State"
        width={260}
        value={state}
        onChange={setState}
      />
    </Row>
  );
}

/** Fields for a code, behind a button: they take the focus when they are drawn, and the gallery would scroll to them. */
function Codes() {
  const [isShown, setIsShown] = useState(false);
  // Shared by the three inputs, so the line below them shows the code that was completed last,
  // whichever input it came from.
  const [code, setCode] = useState('');
  // Must stay below both useState calls: an early return above one of them would change the number
  // of hooks between renders, which React does not allow. Nothing sets the flag back, so the
  // inputs stay once shown.
  if (!isShown) return <Button outlined label="Ask for a code" onClick={() => setIsShown(true)} />;
  return (
    <>
      <VerificationCodeInput loading onComplete={setCode} />
      <VerificationCodeInput onComplete={setCode} />
      <VerificationCodeInput variant="outlined" onComplete={setCode} />
      <p>{code && `You have entered ${code}`}</p>
    </>
  );
}
