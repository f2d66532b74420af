/*
 * Displays switches, search boxes and star ratings in their usual, disabled and unlabelled forms.
 * Where an exhibit should respond to input, a small wrapper holds the value in state and passes it
 * back down; the others get a fixed value.
 */
import { useState } from 'react';
import { IosSwitch } from '../../../src/ui/controls/IosSwitch';
import { SearchInput } from '../../../src/ui/controls/SearchInput';
import { StarRating } from '../../../src/ui/controls/StarRating';
import { Row } from './Row';

export const exhibits = {
  // The last switch has no visible label, so its name comes from aria-label instead.
  IosSwitch: () => (
    <>
      <Row>
        <IosSwitch label="Send me news" defaultChecked />
        <IosSwitch label="Send me offers" />
      </Row>
      <Row>
        <IosSwitch label="Always on" defaultChecked disabled />
        <IosSwitch label="Not for you" disabled />
        <IosSwitch aria-label="Alone" />
      </Row>
    </>
  ),
  SearchInput: () => (
    <>
      <Search start="" placeholder="Search people" />
      <br />
      <Search start="Ada" />
      <br />
      <Search start="" placeholder="Nothing to search" disabled noIcon />
    </>
  ),
  // Contrasts an editable rating with two fixed ones: a disabled rating at 3, and one at 4 that
  // has no change handler at all.
  StarRating: () => (
    <>
      <Stars />
      <StarRating label="Yesterday" value={3} onChange={() => undefined} disabled />
      <StarRating label="Last week" value={4} />
    </>
  ),
};

function Stars() {
  // Zero stands for no stars chosen yet.
  const [value, setValue] = useState(0);
  return <StarRating label="How was your shift?" value={value} onChange={setValue} />;
}

function Search({
  start,
  ...props
}: {
  /**
   * Read on mount only; a later change of this prop would not alter the text. Clearing sets the
   * text to empty, not back to this value.
   */
  start: string;
  placeholder?: string;
  disabled?: boolean;
  noIcon?: boolean;
}) {
  const [text, setText] = useState(start);
  return (
    <SearchInput
      value={text}
      onChange={(event) => setText(event.currentTarget.value)}
      onClear={() => setText('')}
      {...props}
    />
  );
}
