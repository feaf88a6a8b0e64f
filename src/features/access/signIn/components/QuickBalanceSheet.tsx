import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import { SkeletonRows } from '@/core/components/loaders/SkeletonRows'
import { AccountRow } from '@/core/components/products/AccountRow'
import { Sheet } from '@/core/components/sheets/Sheet'
import { Text } from '@/core/components/typography/Text'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskNumber } from '@/core/utils/masks'
import { getMappedProduct } from '@/core/utils/products'

/** The customer's balances without a sign-in. It closes automatically when the store clears them. */
export function QuickBalanceSheet({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { t } = useTranslation()
  const { loading, response, error } = useAppSelector((state) => state.auth.quickBalance)
  const accounts = (response?.data?.accounts ?? []).map((account) => getMappedProduct(t, account))
  return (
    <Sheet
      title={t('biometric.quickBalance.heading')}
      visible={visible && Boolean(loading || response || error)}
      onDismiss={onDismiss}
    >
      <View>
        {loading && <SkeletonRows count={2} />}
        {accounts.map((account, at) => (
          <AccountRow
            key={account.identifier}
            {...account}
            identifier={maskNumber(account.identifier)}
            divided={at > 0}
          />
        ))}
        {((response && !accounts.length) || error) && (
          <Text variant="paragraph4">
            {t(error ? 'biometric.quickBalance.failed' : 'biometric.quickBalance.empty')}
          </Text>
        )}
      </View>
      <InfoMessageRow infoMessage={t('biometric.quickBalance.note')} />
    </Sheet>
  )
}
