import type { ReactNode } from 'react';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { Divider } from '@/ui/Divider';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { LabelValueRow } from './LabelValueRow';

interface Props {
  title: string;
  /** What stands now, and its name */
  label: string;
  current?: string;
  submitLabel: string;
  /** Something stands in the fields. */
  isFilled: boolean;
  isBusy: boolean;
  onSubmit: () => void;
  /** The fields for the change */
  children: ReactNode;
}

/** Shows a value of the account over the form that replaces it. */
export function AccountChangePage({
  title,
  label,
  current,
  submitLabel,
  isFilled,
  isBusy,
  onSubmit,
  children,
}: Props) {
  useUnsavedQuestion(isFilled, isBusy);
  return (
    <Screen header={<TitleHeader back>{title}</TitleHeader>}>
      <HeroPage>
        <PressableRow>
          <LabelValueRow label={label}>{current || '-'}</LabelValueRow>
        </PressableRow>
        <Divider />
        <PressableRow>{children}</PressableRow>
        <GradientButton size="l" isLoading={isBusy} onPress={onSubmit}>
          {submitLabel}
        </GradientButton>
      </HeroPage>
    </Screen>
  );
}
