/** The editable details of a profile. Messages to the customer contain these values. */
export const Modes = {
  EDIT_ADDRESS_MODE: 'address',
  EDIT_NAME_MODE: 'name',
  EDIT_PHONE_NUMBER_MODE: 'phone number',
  EDIT_PASSWORD_MODE: 'password',
  EDIT_EMAIL_MODE: 'email',
} as const;

export type Mode = (typeof Modes)[keyof typeof Modes];

export const toSnakeCase = (mode: Mode) => mode.replaceAll(' ', '_');
/** The name of the form in analytics. */
export const getFormName = (mode: Mode) => `My_Profile_${toSnakeCase(mode)}`;
