import { memo, useState } from 'react';
import type { Field } from '../../logic/fields';
import type { VehicleFormState } from '../../logic/useVehicleForm';
import { ISTextInput, type ISTextInputProps } from './ISTextInput';

interface VehicleFieldProps
  extends
    Pick<VehicleFormState, 'textOf' | 'handleInputChange' | 'handleInputBlur'>,
    Pick<ISTextInputProps, 'label' | 'placeholder' | 'errorMessage' | 'keyboardType' | 'autoCapitalize'> {
  field: Field;
}

/** A text of the purchase form. It keeps what is typed to itself: a key draws this field and nothing else. */
export const VehicleField = memo(
  ({ field, textOf, handleInputChange, handleInputBlur, ...input }: VehicleFieldProps) => {
    const [text, setText] = useState(() => textOf(field));
    return (
      <ISTextInput
        autoCorrect={false}
        {...input}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          handleInputChange(field, typed);
        }}
        onBlur={() => handleInputBlur(field)}
      />
    );
  },
);
