import { notListed } from '@/app/modelConverter';
import type { SelectorItem } from '@/app/selectorItem';
import { usePatients } from '@/app/stores/patients';
import { useSelectors } from '@/app/stores/selectors';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BodyFields } from '@/ui/members/BodyFields';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { SelectorField } from '@/ui/SelectorField';
import type { MemberParam } from '@/ui/usePickerAnswer';

const labelled = <Item extends SelectorItem>(items: readonly Item[], named?: { name: string }) =>
  items.filter(({ label }) => label === named?.name);

/** Body, work and place in the family. */
export function LifeFields() {
  const { member, isOwner } = useEditedMember();
  const { profession, relationships } = useSelectors().state;
  const held = usePatients().state.patients.find(({ id }) => id === member.id);
  /** What had no name yet when the editor opened has one among the account's members by now. */
  const named = (field: 'profession' | 'relationship') =>
    (member[field]?.name === notListed ? held : member)?.[field];
  const { sub_profession } = member;
  const chosenWork = labelled(profession, named('profession'));
  const details = chosenWork.at(0)?.sub_professions ?? [];
  const others = relationships.filter(({ label }) => label !== notListed);

  const chosenDetail = details.filter(({ value }) => value === String(sub_profession?.id));
  return (
    <>
      <BodyFields />
      <SelectorField
        label={IMLocalized('txt_profession')}
        mode="single"
        paramKey={'profession' satisfies MemberParam}
        items={profession}
        value={chosenWork}
      />
      {details.length > 0 && (
        <SelectorField
          label={IMLocalized('txt_subProfession')}
          mode="single"
          paramKey={'subProfession' satisfies MemberParam}
          items={details}
          value={chosenDetail}
        />
      )}
      {!isOwner && (
        <SelectorField
          label={IMLocalized('txt_relationShip')}
          mode="single"
          paramKey={'relationship' satisfies MemberParam}
          items={others}
          value={labelled(others, named('relationship'))}
        />
      )}
    </>
  );
}
