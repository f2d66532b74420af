/*
 * Shows two phone widgets: `PhoneInput`, which takes its value and callback as props, and
 * `PhoneNumberField`, which sits inside a react-hook-form provider.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { PhoneInput } from '../../../src/ui/phone/PhoneInput';
import { PhoneNumberField } from '../../../src/ui/phone/PhoneNumberField';
import { Row } from './Row';

export const exhibits = {
  PhoneInput: () => {
    const [number, setNumber] = useState('+972501234567');
    return (
      <Row>
        <PhoneInput label="Phone" value={number} onChange={setNumber} />
        <PhoneInput label="Phone" isNewDesign={false} onChange={() => undefined} />
        <PhoneInput label="Phone" value="+12125550100" disabled onChange={() => undefined} />
      </Row>
    );
  },
  PhoneNumberField: () => {
    // `onChange` mode validates at each edit, so `errors.phoneNumber` follows the typing. The key
    // in `defaultValues` has to be the name under which the error is read.
    const form = useForm({ mode: 'onChange', defaultValues: { phoneNumber: '2125550100' } });
    return (
      <FormProvider {...form}>
        <PhoneNumberField label="Phone" error={Boolean(form.formState.errors.phoneNumber)} />
      </FormProvider>
    );
  },
};
