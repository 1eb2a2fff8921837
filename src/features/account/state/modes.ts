/** What can be edited of a profile, as the customer reads it. */
export const Modes = {
  EDIT_ADDRESS_MODE: 'address',
  EDIT_NAME_MODE: 'name',
  EDIT_PHONE_NUMBER_MODE: 'phone number',
  EDIT_PASSWORD_MODE: 'password',
  EDIT_EMAIL_MODE: 'email',
} as const;

export type Mode = (typeof Modes)[keyof typeof Modes];

export const toUnderscored = (mode: Mode) => mode.replaceAll(' ', '_');
/** What analytics calls the form. */
export const getFormName = (mode: Mode) => `My_Profile_${toUnderscored(mode)}`;
