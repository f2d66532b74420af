import { AddIcon } from '../../../src/ui/icons/AddIcon';
import * as actionIcons from '../../../src/ui/icons/actionIcons';
import { CheckMarkIcon } from '../../../src/ui/icons/CheckMarkIcon';
import { ChevronLeftIcon, ChevronRightIcon } from '../../../src/ui/icons/ChevronIcons';
import { ClockIcon } from '../../../src/ui/icons/ClockIcon';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { CommentIcon } from '../../../src/ui/icons/CommentIcon';
import { ConfirmQuestionIcon } from '../../../src/ui/icons/ConfirmQuestionIcon';
import { EyeIcon } from '../../../src/ui/icons/EyeIcon';
import { HeartIcon } from '../../../src/ui/icons/HeartIcon';
import { LocationDotIcon } from '../../../src/ui/icons/LocationDotIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { settingIcons } from '../../../src/ui/icons/settingIcons';
import { WarningIcon } from '../../../src/ui/icons/WarningIcon';
import { heroIllustrations } from '../../../src/ui/illustrations/heroIllustrations';
import { Row } from './Row';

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
  AddIcon,
  SearchIcon,
  WarningIcon,
  LocationDotIcon,
  ...actionIcons,
  ...settingIcons,
};

export const exhibits = {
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
  Illustrations: () => (
    <Row>
      {Object.entries(heroIllustrations).map(([name, Illustration]) => (
        <Illustration key={name} />
      ))}
    </Row>
  ),
};
