import { useTranslation } from 'react-i18next'
import { Button, Section, Text } from '@/core/components'
import { UserPlusIcon } from '@/core/components/icons/drawings'
import { PickField } from '@/core/lists/PickList'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'

export const useMayAddBeneficiary = () =>
  !useEntitlement().isRestrictedKeys([ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD])

type Props = {
  beneficiaries: Beneficiary[]
  selected?: Beneficiary
  onSelect: (beneficiary: Beneficiary) => void
  /** Shown below the nickname. */
  describe: (beneficiary: Beneficiary) => string
  /** Shown below the field while no beneficiary is selected. */
  tip?: string
  error?: string
  onAdd?: () => void
}

export function BeneficiarySelector({ beneficiaries, selected, onSelect, describe, tip, error, onAdd }: Props) {
  const { t } = useTranslation()
  return (
    <Section gap="sm">
      <Text variant="subtitle3">{t('moneyTransfer.account.accountSelector.destination.title')}</Text>
      <PickField
        label={t(selected ? 'moneyTransfer.review.bene.creditLabel' : 'lable.selectABeneficiary')}
        items={beneficiaries}
        titleOf={({ nickname }) => nickname}
        textOf={describe}
        // The number is shown in groups of four, but also typed or pasted without spaces.
        keywordsOf={({ fullName = '', accountNumber }) => [fullName, accountNumber]}
        value={selected}
        onChange={onSelect}
        tip={selected ? describe(selected) : tip}
        error={error}
      />
      {onAdd && (
        <Button link icon={<UserPlusIcon />} onPress={onAdd}>
          {t('moneyTransfer.addBeneficiary')}
        </Button>
      )}
    </Section>
  )
}
