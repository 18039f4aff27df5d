import { z } from 'zod';

import type { MessageKey } from '@/core/locale';
import { isEmailValid } from '@/core/utils';

// The messages are keys: they are translated where they are drawn.
const REQUIRED = 'alert.wording.required_column' satisfies MessageKey;
const WRONG_FORMAT = 'alert.wording.input_email_or_wrong_format' satisfies MessageKey;
const DIFFERENT = 'alert.wording.email_different' satisfies MessageKey;

const email = z.string().min(1, { error: REQUIRED, abort: true }).refine(isEmailValid, WRONG_FORMAT);
const password = z.string().min(1, REQUIRED);

export const loginSchema = z.object({ email, password });

/** Two addresses are only compared once each of them is one. */
const areSame = ({ email, emailConfirm }: { email: string; emailConfirm: string }) =>
  email === emailConfirm || !isEmailValid(email) || !isEmailValid(emailConfirm);

export const registerSchema = z
  .object({ email, emailConfirm: email, password })
  .refine(areSame, { path: ['emailConfirm'], error: DIFFERENT });

export type LoginForm = z.infer<typeof loginSchema>;
export type RegisterForm = z.infer<typeof registerSchema>;
