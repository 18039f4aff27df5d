import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';

import { useAppDispatch } from '@/data/store';
import { register } from '@/data/store/user';
import { useDeed } from '@/navigation';
import { type RegisterForm, registerSchema } from './authSchemas';

export function useMailRegisterForm(initialValues: Partial<RegisterForm> = {}) {
  const dispatch = useAppDispatch();
  const { control, handleSubmit } = useForm<RegisterForm>({
    defaultValues: { email: '', emailConfirm: '', password: '', ...initialValues },
    resolver: zodResolver(registerSchema),
    shouldFocusError: false,
  });

  const signUp = ({ email, password }: RegisterForm) => dispatch(register({ email: email.toLowerCase(), password }));

  const [submit, isSubmitting] = useDeed(() => handleSubmit(signUp)());

  return { control, isSubmitting, submit };
}
