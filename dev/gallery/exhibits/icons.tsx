import { CheckMarkIcon } from '../../../src/ui/icons/CheckMarkIcon';
import { ChevronLeftIcon, ChevronRightIcon } from '../../../src/ui/icons/ChevronIcons';
import { ClockIcon } from '../../../src/ui/icons/ClockIcon';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { ConfirmQuestionIcon } from '../../../src/ui/icons/ConfirmQuestionIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { WarningIcon } from '../../../src/ui/icons/WarningIcon';
import { Row } from './Row';

const ICONS = {
  CheckMarkIcon,
  ChevronLeftIcon,
  ChevronRightIcon,
  ClockIcon,
  CloseIcon,
  ConfirmQuestionIcon,
  SearchIcon,
  WarningIcon,
};

export const iconExhibits = {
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
};
