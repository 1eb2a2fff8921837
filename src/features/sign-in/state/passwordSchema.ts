/*
 * Defines what a new password must satisfy and lists the messages for what it lacks. A failed
 * check doesn't stop the later ones, so an empty password gets five messages: required, too short,
 * and no number, letter or special character.
 */
import { z } from 'zod';

/**
 * The message for a missing password is not in this table, so `getPasswordErrors` can return a
 * text that has no key here.
 */
export const passwordErrorMessages = {
  passwordMinCharacters: 'Password must be at least 8 characters.',
  passwordMaxCharacters: 'Password must not be greater than 30 characters.',
  containsNumber: 'Password must contain a number.',
  containsLetter: 'Password must contain a letter.',
  containsSpecialCharacter: 'Password must contain a special character',
};

/** The rules for a new password. */
export const PasswordSchema = z.object({
  password: z
    .string()
    .min(1, 'Password is required.')
    .min(8, passwordErrorMessages.passwordMinCharacters)
    .max(30, passwordErrorMessages.passwordMaxCharacters)
    .regex(/[0-9]/, passwordErrorMessages.containsNumber)
    .regex(/[a-zA-Z]/, passwordErrorMessages.containsLetter)
    .regex(/[~!@#$%^&*_+=`|(){}[\]:;"'<>,.?/-]/, passwordErrorMessages.containsSpecialCharacter),
});

/** The messages of all rules that the password breaks. */
export const getPasswordErrors = (password: string): string[] =>
  PasswordSchema.safeParse({ password }).error?.issues.map(({ message }) => message) ?? [];
