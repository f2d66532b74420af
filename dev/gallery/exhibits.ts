import type { ComponentType } from 'react';
import { attachmentExhibits } from './exhibits/attachments';
import { buttonExhibits } from './exhibits/buttons';
import { composerExhibits } from './exhibits/composer';
import { controlExhibits } from './exhibits/controls';
import { dialogExhibits } from './exhibits/dialogs';
import { employmentExhibits } from './exhibits/employments';
import { feedbackExhibits } from './exhibits/feedback';
import { formExhibits } from './exhibits/forms';
import { iconExhibits } from './exhibits/icons';
import { labelExhibits } from './exhibits/labels';
import { peopleExhibits } from './exhibits/people';
import { sectionExhibits } from './exhibits/sections';
import { signInExhibits } from './exhibits/signIn';

/** A new widget gets an entry in one of these tables, under its own name. */
export const exhibits: Record<string, ComponentType> = {
  ...attachmentExhibits,
  ...buttonExhibits,
  ...feedbackExhibits,
  ...formExhibits,
  ...iconExhibits,
  ...controlExhibits,
  ...labelExhibits,
  ...peopleExhibits,
  ...composerExhibits,
  ...dialogExhibits,
  ...sectionExhibits,
  ...signInExhibits,
  ...employmentExhibits,
};
