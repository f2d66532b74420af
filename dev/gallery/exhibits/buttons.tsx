/*
 * Lays out the button components in their looks and states, so that variants can be compared side
 * by side. Nearly all of it is static: the buttons get labels and flags but no handlers, and the
 * options of the split buttons have handlers that do nothing. The only computed exhibit crosses a
 * list of variants with a list of colours.
 */
import { SplitButton } from '../../../src/features/content/shared/SplitButton';
import { Button } from '../../../src/ui/buttons/Button';
import { ClassicBigButton } from '../../../src/ui/buttons/ClassicBigButton';
import { ClassicButton } from '../../../src/ui/buttons/ClassicButton';
import { CloseButton } from '../../../src/ui/buttons/CloseButton';
import { IconButton } from '../../../src/ui/buttons/IconButton';
import { LoadingActionButton } from '../../../src/ui/buttons/LoadingActionButton';
import { RoundIcon, RoundIconButton } from '../../../src/ui/buttons/RoundIconButton';
import { ThemedButton } from '../../../src/ui/buttons/ThemedButton';
import { ClockIcon } from '../../../src/ui/icons/ClockIcon';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { Row } from './Row';

/**
 * Declared as const so that the entries keep their literal types; as plain strings they would not
 * fit a colour prop that takes a fixed set of names.
 */
const COLORS = ['primary', 'secondary', 'info', 'error'] as const;
/**
 * Each entry becomes one row of the LoadingActionButton exhibit and also serves as the key of that
 * row, so the entries must differ.
 */
const VARIANTS = ['contained', 'outlined', 'text'] as const;

export const exhibits = {
  // The last pair stands in a plain div instead of a Row, which shows the spacing the buttons have
  // without the help of that wrapper.
  Button: () => (
    <>
      <Row>
        <Button label="Default" />
        <Button label="Primary" primary />
        <Button label="Outlined" outlined />
        <Button label="Action link" actionLink />
      </Row>
      <Row>
        <Button label="Disabled" disabled />
        <Button label="Disabled link" actionLink disabled />
      </Row>
      <div>
        <Button label="Cancel" outlined />
        <Button label="Save" primary />
      </div>
    </>
  ),
  // Uses the same labels and flags as the first and second rows of the Button exhibit, apart from
  // the plain disabled button, so the two components can be compared directly.
  ThemedButton: () => (
    <Row>
      <ThemedButton label="Default" />
      <ThemedButton label="Primary" primary />
      <ThemedButton label="Outlined" outlined />
      <ThemedButton label="Action link" actionLink />
      <ThemedButton label="Disabled link" actionLink disabled />
    </Row>
  ),
  // The second row repeats the first with disabled added, in the same order, so each pair lines
  // up. The link look has no disabled counterpart here.
  ClassicButton: () => (
    <>
      <Row>
        <ClassicButton label="Plain" />
        <ClassicButton label="Primary" primary />
        <ClassicButton label="Action" action />
        <ClassicButton label="Confirm" confirm />
        <ClassicButton label="Danger" danger />
        <ClassicButton label="Link" link />
      </Row>
      <Row>
        <ClassicButton label="Plain" disabled />
        <ClassicButton label="Primary" primary disabled />
        <ClassicButton label="Action" action disabled />
        <ClassicButton label="Confirm" confirm disabled />
        <ClassicButton label="Danger" danger disabled />
      </Row>
    </>
  ),
  // These buttons hold nothing but an icon, so aria-label supplies the name that a screen reader
  // announces. RoundIcon is given no label or type, as it stands here for the bare round shape
  // beside the two buttons.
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
  IconButton: () => (
    <Row>
      <IconButton aria-label="Search">
        <SearchIcon />
      </IconButton>
      <CloseButton />
    </Row>
  ),
  // Covers three cases of the option list: two options, a single option with needShowOptions set,
  // and a single option without it. The last two differ in that flag, so keep it on just one of
  // them.
  SplitButton: () => (
    <Row>
      <SplitButton action label="Create post" options={[option('Create post'), option('Create a survey')]} />
      <SplitButton label="Improve" options={[option('Regenerate')]} needShowOptions />
      <SplitButton action label="Alone" options={[option('Create post')]} />
    </Row>
  ),
  ClassicBigButton: () => (
    <Row>
      <ClassicBigButton>Sign in</ClassicBigButton>
      <ClassicBigButton purple>Sign in</ClassicBigButton>
      <ClassicBigButton danger>Delete account</ClassicBigButton>
      <ClassicBigButton white>Cancel</ClassicBigButton>
      <ClassicBigButton loading>Sign in</ClassicBigButton>
      <ClassicBigButton disabled>Sign in</ClassicBigButton>
    </Row>
  ),
  // Draws eight buttons per variant: four colours in their normal state, then loading, disabled,
  // small with an icon, and large, these last four without a colour prop. With three variants that
  // makes 24, and the round block button at the end stands outside the rows as the 25th. The clock
  // icon is given currentColor so that it takes the text colour of its button.
  LoadingActionButton: () => (
    <>
      {VARIANTS.map((variant) => (
        <Row key={variant}>
          {COLORS.map((color) => (
            <LoadingActionButton key={color} variant={variant} color={color}>
              clock in
            </LoadingActionButton>
          ))}
          <LoadingActionButton variant={variant} loading>
            clock in
          </LoadingActionButton>
          <LoadingActionButton variant={variant} disabled>
            clock in
          </LoadingActionButton>
          <LoadingActionButton variant={variant} size="small" icon={<ClockIcon color="currentColor" />}>
            clock in
          </LoadingActionButton>
          <LoadingActionButton variant={variant} size="large">
            clock in
          </LoadingActionButton>
        </Row>
      ))}
      <LoadingActionButton variant="contained" shape="round" hasElevation block>
        clock in
      </LoadingActionButton>
    </>
  ),
};

/**
 * Builds one menu entry and reuses the label as its id. Two options with the same label in one
 * menu would therefore share an id; the same label in separate menus, such as Create post, does no
 * harm.
 */
function option(label: string) {
  return { id: label, label, onClick: () => undefined };
}
