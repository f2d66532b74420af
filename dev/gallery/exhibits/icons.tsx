/*
 * Draws the icon set, badges, progress rings and illustrations for a look at them all together.
 * Icons and illustrations are gathered in records and drawn by looping over the entries, so the
 * record key is both the React key and, for icons, the caption. Badges and rings are written out
 * by hand, because their props matter more than their number.
 */
import { AddIcon } from '../../../src/ui/icons/AddIcon';
import * as actionIcons from '../../../src/ui/icons/actionIcons';
import { BadgeIcon } from '../../../src/ui/icons/BadgeIcon';
import { CheckMarkIcon } from '../../../src/ui/icons/CheckMarkIcon';
import { ChevronLeftIcon, ChevronRightIcon } from '../../../src/ui/icons/ChevronIcons';
import { ClockIcon } from '../../../src/ui/icons/ClockIcon';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { CommentIcon } from '../../../src/ui/icons/CommentIcon';
import { ConfirmQuestionIcon } from '../../../src/ui/icons/ConfirmQuestionIcon';
import { EyeIcon } from '../../../src/ui/icons/EyeIcon';
import { HeartIcon } from '../../../src/ui/icons/HeartIcon';
import { InfoIcon } from '../../../src/ui/icons/InfoIcon';
import { LocationDotIcon } from '../../../src/ui/icons/LocationDotIcon';
import { PalmTreeIcon } from '../../../src/ui/icons/PalmTreeIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { settingIcons } from '../../../src/ui/icons/settingIcons';
import { WarningIcon } from '../../../src/ui/icons/WarningIcon';
import { heroIllustrations } from '../../../src/ui/illustrations/heroIllustrations';
import { BadgeProgressRing } from '../../../src/ui/labels/BadgeProgressRing';
import { Row } from './Row';

/**
 * The spreads take in whatever the two collections hold, so a new icon there turns up without a
 * change here. In return, each runtime export of actionIcons must be a component that can render
 * with no props or with a size. On a name clash the later entry replaces the earlier one.
 */
const ICONS = {
  CheckMarkIcon,
  ChevronLeftIcon,
  ChevronRightIcon,
  ClockIcon,
  CloseIcon,
  CommentIcon,
  ConfirmQuestionIcon,
  EyeIcon,
  HeartIcon,
  InfoIcon,
  AddIcon,
  PalmTreeIcon,
  SearchIcon,
  WarningIcon,
  LocationDotIcon,
  ...actionIcons,
  ...settingIcons,
};

/**
 * The key with a space has to be quoted. One of its badges uses a private-use character, which has
 * a picture only in a font that defines one.
 */
export const exhibits = {
  // Each icon appears twice, first at its default size and then at 40, so a drawing that ignores
  // the size prop is easy to spot. The loop variable is capitalised because JSX takes a lower-case
  // name for an HTML tag.
  Icons: () => (
    <Row>
      {Object.entries(ICONS).map(([name, Icon]) => (
        <figure key={name} style={{ margin: 0, width: 120, textAlign: 'center', fontSize: 12 }}>
          <Icon /> <Icon size={40} />
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </Row>
  ),
  'Badge icons': () => (
    <Row>
      <BadgeIcon unicode="★" color="#c2410c" size={40} />
      <BadgeIcon unicode="☕" size={40} />
      <BadgeIcon unicode={'\uf005'} color="#4f5dba" size={40} />
      <BadgeIcon color="#15803d" size={22} />
    </Row>
  ),
  // Covers the start, the middle and the end of the range: 0 of 20, 15 of 20, which is three
  // quarters, and a full 20 of 20. The last ring also sets its own sizes, with the badge smaller
  // than the circle so that room is left around it.
  BadgeProgressRing: () => (
    <Row>
      <BadgeProgressRing unicode="★" currentScore={0} scoreNeeded={20} bgColor="#ebeae8" />
      <BadgeProgressRing unicode="★" currentScore={15} scoreNeeded={20} bgColor="#ebeae8" />
      <BadgeProgressRing currentScore={20} scoreNeeded={20} circleSize={56} badgeSize={44} />
    </Row>
  ),
  // The names serve as keys only and are not shown, unlike the captions under the icons.
  Illustrations: () => (
    <Row>
      {Object.entries(heroIllustrations).map(([name, Illustration]) => (
        <Illustration key={name} />
      ))}
    </Row>
  ),
};
