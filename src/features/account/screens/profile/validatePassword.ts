/** Says which rules the password meets. */
export const validatePassword = (text: string) => ({
  characterLength: text.length >= 8 && text.length <= 32,
  oneNumber: /[0-9]/.test(text),
  oneLetter: /[a-z]/i.test(text),
  specialCharacter: /[^a-z0-9]/i.test(text),
});

export type PasswordChecks = ReturnType<typeof validatePassword>;

/**
 * The mapped type demands a text for each rule, so a rule that is added to `validatePassword`
 * doesn't compile until it has one here.
 */
export const passwordRules: { [Rule in keyof PasswordChecks]: string } = {
  characterLength: 'Between 8 and 32 characters',
  oneNumber: 'At least 1 number',
  oneLetter: 'At least 1 letter',
  specialCharacter: 'A special character',
};
