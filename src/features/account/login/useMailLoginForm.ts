import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';

import { useAppDispatch } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { loginWithPassword } from '@/data/store/user';
import { useDeed } from '@/navigation';
import { type LoginForm, loginSchema } from './authSchemas';

export function useMailLoginForm(initialValues: Partial<LoginForm> = {}) {
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  const { control, handleSubmit } = useForm<LoginForm>({
    defaultValues: { email: '', password: '', ...initialValues },
    resolver: zodResolver(loginSchema),
    shouldFocusError: false,
  });

  async function logIn(values: LoginForm) {
    await dispatch(loginWithPassword(values));
    clearAuthFeatureSource();
  }

  const [submit, isSubmitting] = useDeed(() => handleSubmit(logIn)());

  return { control, isSubmitting, submit };
}
