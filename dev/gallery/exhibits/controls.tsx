import { useState } from 'react';
import { IosSwitch } from '../../../src/ui/controls/IosSwitch';
import { RoundIcon, RoundIconButton } from '../../../src/ui/controls/RoundIconButton';
import { SearchInput } from '../../../src/ui/controls/SearchInput';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { Row } from './Row';

export const controlExhibits = {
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
  RoundIconButton: () => (
    <Row>
      <RoundIconButton type="button" aria-label="Search">
        <SearchIcon />
      </RoundIconButton>
      <RoundIconButton type="button" aria-label="Close" size={40} iconSize={16}>
        <CloseIcon />
      </RoundIconButton>
      <RoundIcon size={40}>
        <SearchIcon />
      </RoundIcon>
    </Row>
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
};

function Search({
  start,
  ...props
}: {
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
