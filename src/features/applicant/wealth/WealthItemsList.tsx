import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow } from '@/core/components'
import { BriefcaseIcon, ChartIcon, GiftIcon, HomeIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { AddedItem } from '../AddedItem'
import { type NetWealth, WealthInfoType } from './wealth'

/** The kinds of wealth. `keyLabel` is their name in analytics. */
export const wealthInfoItems = [
  {
    key: WealthInfoType.REAL_ESTATE,
    keyLabel: 'realEstate',
    texts: 'codes.casa.onboarding.sourceOfWealth.realEstate',
    icon: <HomeIcon />,
  },
  {
    key: WealthInfoType.BUSINESS_VALUE,
    keyLabel: 'businessValue',
    texts: 'codes.casa.onboarding.sourceOfWealth.businessValue',
    icon: <BriefcaseIcon />,
  },
  {
    key: WealthInfoType.LIQUID_INVESTMENT,
    keyLabel: 'liquidInvestment',
    texts: 'codes.casa.onboarding.sourceOfWealth.liquidInvestment',
    icon: <ChartIcon />,
  },
  {
    key: WealthInfoType.OTHERS,
    keyLabel: 'others',
    texts: 'codes.casa.onboarding.sourceOfWealth.others',
    icon: <GiftIcon />,
  },
] as const

type KindText = 'heading' | 'desc' | 'subHeading' | 'addMore' | 'declarationTitle' | 'declarationHeading'

/** The key of a text for one kind of wealth. */
export const kindText = (kind: WealthInfoType, name: KindText) =>
  `${wealthInfoItems.find(({ key }) => key === kind)!.texts}.${name}` as const

type Props = { totalOf: (kind: WealthInfoType) => number; onSelect: (kind: WealthInfoType) => void }

/** The four kinds of wealth with their declared values and the total. */
export function WealthItemsList({ totalOf, onSelect }: Props) {
  const { t } = useTranslation()
  const total = sumAmounts(wealthInfoItems.map(({ key }) => totalOf(key)))
  const describe = (kind: WealthInfoType) =>
    totalOf(kind) > 0
      ? `${t('codes.casa.onboarding.sourceOfWealth.containers.wealthContainer.totalLabel')} ${aed(totalOf(kind))}`
      : t(kindText(kind, 'desc'))
  return (
    <View>
      {wealthInfoItems.map(({ key, icon }) => (
        <ListRow
          key={key}
          icon={icon}
          title={t(kindText(key, 'heading'))}
          text={describe(key)}
          onPress={() => onSelect(key)}
        />
      ))}
      {total > 0 && (
        <ReviewList
          rows={[{ label: t('codes.casa.onboarding.sourceOfWealth.netValue'), value: aed(total), strong: true }]}
        />
      )}
    </View>
  )
}

export function NetWealthItem({ entry, onDelete }: { entry: NetWealth & { name: string }; onDelete: () => void }) {
  const { name, from, to, sourceOfIncomeTitle, value, description = '', comments = '' } = entry
  const text = `${from} - ${to} / ${sourceOfIncomeTitle} / ${aed(value)}\n${description} ${comments}`
  return <AddedItem title={name} text={text.trim()} onDelete={onDelete} />
}
