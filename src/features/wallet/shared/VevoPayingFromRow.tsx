import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ErrorState, Icon, Text } from '@/core/components'
import { WalletIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { CURRENCY } from '../sdk/vevoEnums'
import type { BalanceState } from './hooks'

type Props = { heading?: string; balance: BalanceState }

/** The wallet with its balance, for pages that move its money. */
export function VevoPayingFromRow({ heading, balance: { response, error, retry } }: Props) {
  const { t } = useTranslation()
  if (error) return <ErrorState title={t('vevo.dashboard.noBalance')} onRetry={retry} />
  return (
    <View style={{ gap: spacing.sm }}>
      <Text variant="subtitle3">{heading ?? t('lable.payingFromCol')}</Text>
      <AccountSlab
        itemTitle={t('vevo digital wallet')}
        icon={
          <Icon chip>
            <WalletIcon />
          </Icon>
        }
        balance={response?.balance}
        currency={CURRENCY}
      />
    </View>
  )
}
