/*
 * Lists four facts of the current product record as label and value rows, without fetching
 * anything.
 */
import { useTranslation } from 'react-i18next'
import { InfoIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getProductName } from '@/core/utils/products'
import { InfoPage } from '../components/InfoPage'
import { useProductRecord } from '../useProductRecord'

export default function AccountInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.accountDetails')
  // The default for accountType gives the name lookup a string even when the record has none; an
  // empty lookup result falls back to the raw type. availableBalance is formatted together with
  // currency, so the two must come from the same record.
  const { accountType = '', accountNumber, branchName, availableBalance, currency } = useProductRecord()
  return (
    <InfoPage
      title={text('accountInformation')}
      icon={<InfoIcon />}
      rows={[
        [text('accountType'), getProductName(t, accountType) || accountType],
        [text('accountNumber'), accountNumber],
        [text('branchName'), branchName],
        [text('availableBalance'), getCurrencyFormattedString(availableBalance, currency)],
      ]}
    />
  )
}
