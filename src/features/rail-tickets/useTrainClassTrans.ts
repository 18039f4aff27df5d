import { useLocale } from '@/core/locale';
import { TRAIN_CLASS } from '@/data/rules/rail';

/** Names the classes of a train by their codes. */
export function useTrainClassTrans() {
  const { t } = useLocale();
  return {
    tTrainClass: (code: string) =>
      t(code === TRAIN_CLASS.business ? 'class.type_business.class' : 'class.type_standard.class'),
  };
}
