import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, Page } from '@/core/components'
import { EditIcon, PlusIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
  ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO,
  ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { AddedItem } from '@/features/applicant/AddedItem'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { kindTotal } from '../sowRules'
import { useSowItems } from '../useSowItems'

export function ItemsPage({ kind }: { kind: WealthInfoType }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { details, itemsOf, remove } = useSowItems()
  const total = kindTotal(details[kind])
  const declared = details[kind]?.assetValue

  const add = () => {
    if (kind === WealthInfoType.REAL_ESTATE) navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM)
    else if (kind === WealthInfoType.OTHERS) navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM)
    else navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM, { wealthItem: kind })
  }

  return (
    <Page
      title={t(kindText(kind, 'heading'))}
      intro={t(kindText(kind, 'subHeading'))}
      footer={
        total > 0 && <ReviewList rows={[{ label: t(kindText(kind, 'heading')), value: aed(total), strong: true }]} />
      }
      action={{ label: t('lable.save'), onPress: () => navigation.navigate(ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH) }}
    >
      {itemsOf(kind).map(({ name, selectedType, typeTitle, location, value }, at) => (
        <AddedItem
          key={at}
          title={name ?? selectedType?.title ?? ''}
          text={[typeTitle, location, aed(value)].filter(Boolean).join(' · ')}
          onDelete={() => remove(kind, at)}
        />
      ))}
      <View>
        <ListRow icon={<PlusIcon />} title={t(kindText(kind, 'addMore'))} onPress={add} />
        <ListRow
          icon={<EditIcon />}
          title={t('codes.casa.onboarding.sourceOfWealth.declareTotal')}
          text={declared ? aed(declared) : undefined}
          onPress={() => navigation.navigate(ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO, { wealthItem: { key: kind } })}
        />
      </View>
    </Page>
  )
}
