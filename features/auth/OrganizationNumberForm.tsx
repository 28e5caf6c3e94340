import type { ComponentType } from 'react';
import { useForm, type RegisterOptions } from 'react-hook-form';
import { openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { useAuthDispatch } from '@/app/stores/auth';
import { FormField } from '@/ui/FormField';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { SizeBox } from '@/ui/SizeBox';

interface Form {
  mobileNumber: string;
}

interface Props {
  title: string;
  description: string;
  input: ComponentType<{ onChangeText: (number: string) => void }>;
  rules: Pick<RegisterOptions<Form, 'mobileNumber'>, 'required' | 'minLength'>;
  next: PlainRoute;
  /** Where those go who sign in with their company's ID */
  idRoute?: PlainRoute;
}

/** Asks for the number that someone signs in with, and goes on to the password. */
export function OrganizationNumberForm({ title, description, input: Input, rules, next, idRoute }: Props) {
  const dispatch = useAuthDispatch();
  const { control, handleSubmit } = useForm<Form>({ defaultValues: { mobileNumber: '' } });

  const submit = handleSubmit(({ mobileNumber }) => {
    dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
    openRoute(next);
  });

  return (
    <OrganizationScreen title={title} description={description}>
      <FormField
        control={control}
        name="mobileNumber"
        rules={{
          ...rules,
          pattern: { value: /[0]?[0-9]{9,}$/, message: '有効な携帯電話番号を入力してください' },
        }}
      >
        {({ onChange }) => <Input onChangeText={onChange} />}
      </FormField>
      <GradientButton size="xl" onPress={submit}>
        次へ
      </GradientButton>
      {idRoute && (
        <>
          <SizeBox height={16} />
          <GradientButton size="m" color="gray6" shadow={false} onPress={() => openRoute(idRoute)}>
            数字11桁のIDでのログイン
          </GradientButton>
        </>
      )}
    </OrganizationScreen>
  );
}
