import { appGraphql } from '@/core/graphql';

export const UPDATE_PIN_CODE = appGraphql(`
  mutation ($current_pin_code: String, $new_pin_code: String) {
    update_pin_code(input: { current_pin_code: $current_pin_code, new_pin_code: $new_pin_code })
  }
`);
