/*
 * Holds the state of an email and password form and sends it to the store as a login. Pressing
 * submit runs the schema check first, and logIn gets only values that have passed it.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, useFormState } from 'react-hook-form';

import { useAppDispatch } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { loginWithPassword } from '@/data/store/user';
import { type LoginForm, loginSchema } from './authSchemas';

export function useMailLoginForm(initialValues: Partial<LoginForm> = {}) {
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  const { control, handleSubmit } = useForm<LoginForm>({
    defaultValues: { email: '', password: '', ...initialValues },
    resolver: zodResolver(loginSchema),
    shouldFocusError: false,
  });
  const { isSubmitting } = useFormState({ control });

  async function logIn(values: LoginForm) {
    await dispatch(loginWithPassword(values));
    // Waits for the dispatch, and is skipped when that rejects.
    clearAuthFeatureSource();
  }

  return { control, isSubmitting, submit: () => handleSubmit(logIn)() };
}
