import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, ListRow, Sheet } from '@/core/components'
import { BankIcon, DeleteIcon, SearchIcon } from '@/core/components/icons/drawings'
import { SearchField } from '@/core/lists/SearchField'
import { searchItems } from '@/core/lists/search'
import { placeOf } from '@/features/beneficiaries/bankSearch/bankData'
import { MultiSwiftView } from '@/features/beneficiaries/bankSearch/components/MultiSwiftView'
import { getRoutingCodeName } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import type { BankRecord, CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import { Panel } from '../../components/Panel'

export const routingCodeOf = ({ routingCode, routingNo }: BankRecord) => routingCode || routingNo

export function UnableToFindBankCard({ initiateBankSearch }: { initiateBankSearch: () => void }) {
  const { t } = useTranslation()
  return (
    <Panel>
      <ListRow
        icon={<SearchIcon />}
        title={t('sendMoney.addBeneficiary.unableToFindBank')}
        text={t('sendMoney.addBeneficiary.unableToFindBankInfo')}
        onPress={initiateBankSearch}
      />
    </Panel>
  )
}

type CardProps = { bank: BankRecord; country: CountryRules; handleDeleteBankDetails: () => void }

export function SelectedBankDetailsCard({ bank, country, handleDeleteBankDetails }: CardProps) {
  const { t } = useTranslation()
  const routingCode = routingCodeOf(bank)
  const lines = [
    placeOf(bank.branchName, bank.bankCity, bank.bankState),
    bank.swiftCode && `${t('sendMoney.addBeneficiary.swiftCode')}: ${bank.swiftCode}`,
    routingCode && `${getRoutingCodeName(country.routingCode?.code, t)}: ${routingCode}`,
  ]
  return (
    <Panel look="tinted">
      <ListRow
        icon={<BankIcon />}
        title={bank.bankName}
        text={lines.filter(Boolean).join('\n')}
        value={
          <Icon touchable aria-label={t('sendMoney.addBeneficiary.removeBank')} onPress={handleDeleteBankDetails}>
            <DeleteIcon />
          </Icon>
        }
      />
    </Panel>
  )
}

type ModalProps = {
  branches: BankRecord[]
  country: CountryRules
  handleBankSelection: (bank: BankRecord) => void
  showBICDirWithManual: () => void
  onDismiss: () => void
}

/** The choice of a branch if several share a code. */
export function BankDetailsSelectionModal({
  branches,
  country,
  handleBankSelection,
  showBICDirWithManual,
  onDismiss,
}: ModalProps) {
  const { t } = useTranslation()
  const [selectedBranch, setSelectedBranch] = useState<BankRecord>()
  const [query, setQuery] = useState('')
  const filteredBankList = searchItems(branches, query, (one) => [
    one.bankName,
    one.branchName,
    one.bankCity,
    one.swiftCode,
  ])
  const closing = (then: () => void) => () => {
    onDismiss()
    then()
  }
  return (
    <Sheet
      title={t('sendMoney.addBeneficiary.selectBankDetails')}
      onDismiss={onDismiss}
      action={{
        label: t('sendMoney.addBeneficiary.applySelectedBankDetails'),
        disabled: !selectedBranch,
        onPress: closing(() => selectedBranch && handleBankSelection(selectedBranch)),
      }}
    >
      <SearchField label={t('sendMoney.addBeneficiary.searchLabel')} value={query} onChangeText={setQuery} />
      <MultiSwiftView
        banks={filteredBankList}
        routingCodeType={country.routingCode?.code}
        value={selectedBranch}
        onChange={setSelectedBranch}
      />
      <ListRow
        title={t('sendMoney.addBeneficiary.unableToFindBank')}
        text={t('sendMoney.addBeneficiary.addManually')}
        onPress={closing(showBICDirWithManual)}
      />
    </Sheet>
  )
}
