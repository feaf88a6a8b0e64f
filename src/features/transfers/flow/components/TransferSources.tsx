import { useTranslation } from 'react-i18next'
import { Loaded } from '@/core/components'
import type { LoadedProps } from '@/core/components/lists/Loaded'
import { unlessActive } from '@/core/journey/sources'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { PaymentSourceSelection } from '../types'

/** Renders its children once there is an active source. */
export function TransferSources(props: Pick<LoadedProps<PaymentSourceSelection>, 'state' | 'children'>) {
  const { t } = useTranslation()
  return (
    <Loaded
      {...props}
      isEmpty={({ source }) => source.accounts.every(unlessActive)}
      empty={{
        title: t('moneyTransfer.serviceListing.noAccounts.title'),
        text: t('moneyTransfer.serviceListing.noAccounts.subtitle'),
        action: { label: t('lable.backToDashBoard'), onPress: backToDashboard },
      }}
    />
  )
}
