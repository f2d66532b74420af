/*
 * Shows one list of actions behind several forms of the same menu, with a line of text that names
 * the last choice. The menus share the items and so the state: a choice in one of them replaces
 * that of another.
 */
import { useState } from 'react';
import { DeleteIcon, EditIcon, ReportIcon } from '../../../src/ui/icons/actionIcons';
import { CloseIcon } from '../../../src/ui/icons/CloseIcon';
import { ActionsMenu } from '../../../src/ui/menus/ActionsMenu';
import { Row } from './Row';

/**
 * `Menus` can be named before its declaration because function declarations are hoisted.
 */
export const exhibits = { ActionsMenu: Menus };

function Menus() {
  const [chosen, setChosen] = useState('nothing');
  // The first item has no icon and the last has a long text, so the menus must align and fit
  // uneven rows.
  const items = [
    { text: 'add clock before', handleClick: () => setChosen('before') },
    { text: 'edit', Icon: <EditIcon />, handleClick: () => setChosen('edit') },
    { text: 'delete', Icon: <DeleteIcon />, handleClick: () => setChosen('delete') },
    {
      text: 'report this post to whoever looks after the newsfeed',
      Icon: <ReportIcon />,
      handleClick: () => setChosen('report'),
    },
  ];
  return (
    <Row>
      <ActionsMenu items={items} />
      <ActionsMenu small items={items} />
      <ActionsMenu channel items={items} buttonText="Options" />
      <ActionsMenu items={items} Button={<CloseIcon />} pendoModuleName="Gallery" />
      <ActionsMenu small disabled items={items} />
      <span>You chose {chosen}</span>
    </Row>
  );
}
