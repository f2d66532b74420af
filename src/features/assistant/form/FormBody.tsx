import styled from '@emotion/styled';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { type CopilotForm, SUBMITTING } from '../api/formRecords';
import { CardButton } from './CardButton';
import { FormField } from './FormField';
import { findDefinition } from './formValues';
import { useFormCard } from './useFormCard';

interface FormBodyProps {
  topic: CopilotTopic;
  form: CopilotForm;
  press: (name: string, label: string) => void;
}

/** The buttons of these names stand side by side at the end of the form, all others among the fields. */
const PRIMARY = ['submit', 'done', 'exit'];
const IN_ROW = [...PRIMARY, 'cancel', 'reset', 'back', 'home'];

export function FormBody({ topic, form, press }: FormBodyProps) {
  const { fields = [] } = form;
  const submitButton = fields.find(({ button }) => button && SUBMITTING.includes(button.name))?.button;
  const { control, submit, canSubmit } = useFormCard(topic, form, submitButton);
  const row = fields.flatMap(({ button }) => (button && IN_ROW.includes(button.name) ? button : []));
  return (
    <Card noValidate onSubmit={submit}>
      {fields.map(({ button, ...field }) => {
        if (!button) return <FormField key={findDefinition(field)?.name} field={field} control={control} />;
        if (row.includes(button)) return null;
        return (
          <CardButton key={button.name} button={button} press={button === submitButton ? undefined : press} />
        );
      })}
      {row.length > 0 && (
        <Row>
          {row.map((button) => {
            const isSubmit = button === submitButton;
            return (
              <CardButton
                key={button.name}
                button={button}
                press={isSubmit ? undefined : press}
                primary={PRIMARY.includes(button.name)}
                disabled={isSubmit && !canSubmit}
                style={{ flex: isSubmit ? 3 : 1 }}
              />
            );
          })}
        </Row>
      )}
    </Card>
  );
}

const Card = styled.form({
  display: 'flex',
  flexDirection: 'column',
  gap: 10,
  marginTop: 8,
  padding: 16,
  borderRadius: 8,
  background: '#bedef6',
  fontSize: '0.875rem',
  // On this colour an empty box needs a ground of its own.
  '& input:not(:checked) + svg rect': { fill: '#fff' },
});

const Row = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 10,
  marginTop: 6,
  // Each button has room for its longest word. One that doesn't fit beside the others goes below.
  '& > button': { minWidth: 'min-content', overflowWrap: 'break-word' },
});
