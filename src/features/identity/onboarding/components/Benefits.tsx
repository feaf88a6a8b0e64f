import { View } from 'react-native'
import { ListRow } from '@/core/components'
import {
  BanknoteIcon,
  BillIcon,
  CardIcon,
  CardsIcon,
  CashIcon,
  GiftIcon,
  PiggyBankIcon,
  ShieldIcon,
  SmartphoneIcon,
} from '@/core/components/icons/drawings'
import type { MoreDetails } from '../routes'

const drawings: Record<string, typeof GiftIcon> = {
  'credit-card-visa': CardIcon,
  'credit-card-give': CardsIcon,
  'cash-payment-bills-3': BanknoteIcon,
  'saving-bag-increase': PiggyBankIcon,
  'cash-shield': ShieldIcon,
  'money-atm': CashIcon,
  receipt: BillIcon,
  'mobile-phone': SmartphoneIcon,
}

function getIconToRender(name: string) {
  const Drawing = drawings[name] ?? GiftIcon
  return <Drawing />
}

export const Benefits = ({ details = [] }: Partial<MoreDetails>) => (
  <View>
    {details.map(({ icon, title, description }) => (
      <ListRow key={title} icon={getIconToRender(icon)} title={title} text={description} />
    ))}
  </View>
)
