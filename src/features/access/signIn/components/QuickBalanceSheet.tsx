import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { WalletIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { Loader } from '@/core/components/loaders/Loader'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { getCurrencyFormattedString } from '@/core/utils/amounts'

/** The customer's balances, without a sign-in. */
export function QuickBalanceSheet({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { t } = useTranslation()
  const { loading, response } = useSelector((state: RootState) => state.auth.quickBalance)
  const accounts = response?.data?.accounts ?? []
  return (
    <SlideUp backdrop topbar visible={visible} onDismiss={onDismiss}>
      <Spacer size="sm" />
      <Text variant="heading5" role="heading">
        {t('biometric.quickBalance.heading')}
      </Text>
      <Spacer size="sm" />
      {loading && <Loader />}
      {accounts.map(({ accountNumber, accountDescription, currency, availableBalance }) => (
        <ActionItem
          key={accountNumber}
          left={
            <Icon chip>
              <WalletIcon />
            </Icon>
          }
          middleText={accountDescription}
          descText={`•••• ${accountNumber.slice(-4)}`}
          right={<Text variant="subtitle2">{getCurrencyFormattedString(availableBalance, currency)}</Text>}
          alignRight="center"
        />
      ))}
      {!loading && !accounts.length && (
        <Text variant="paragraph4">{t(`biometric.quickBalance.${response ? 'empty' : 'failed'}`)}</Text>
      )}
      <Spacer size="md" />
      <Text variant="paragraph5" grey>
        {t('biometric.quickBalance.note')}
      </Text>
      <Spacer size="lg" />
    </SlideUp>
  )
}
