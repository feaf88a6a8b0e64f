import { useTranslation } from 'react-i18next'
import { Loader } from '@/core/components/loaders/Loader'
import { AccountRow } from '@/core/components/products/AccountRow'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskNumber } from '@/core/utils/masks'
import { getMappedProduct } from '@/core/utils/products'

/** The customer's balances, without a sign-in. It closes by itself when they are forgotten. */
export function QuickBalanceSheet({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { t } = useTranslation()
  const { loading, response, error } = useAppSelector((state) => state.auth.quickBalance)
  const accounts = (response?.data?.accounts ?? []).map((account) => getMappedProduct(t, account))
  return (
    <SlideUp backdrop topbar visible={visible && Boolean(loading || response || error)} onDismiss={onDismiss}>
      <Spacer size="sm" />
      <Text variant="heading5" role="heading">
        {t('biometric.quickBalance.heading')}
      </Text>
      <Spacer size="sm" />
      {loading && <Loader />}
      {accounts.map((account, at) => (
        <AccountRow
          key={account.identifier}
          {...account}
          identifier={maskNumber(account.identifier)}
          divided={at > 0}
        />
      ))}
      {((response && !accounts.length) || error) && (
        <Text variant="paragraph4">{t(`biometric.quickBalance.${error ? 'failed' : 'empty'}`)}</Text>
      )}
      <Spacer size="md" />
      <Text variant="paragraph5" grey>
        {t('biometric.quickBalance.note')}
      </Text>
      <Spacer size="lg" />
    </SlideUp>
  )
}
