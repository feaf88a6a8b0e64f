import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FilterChips, LineSeparator, ListRow, Loaded, Section, Sheet } from '@/core/components'
import {
  type BillFilter,
  categoryName,
  getFilteredList,
  getFilters,
  groupName,
  type NamedService,
  payableServices,
} from '../billerLookups'
import { useBillers } from '../hooks'
import { getIconInfo } from '../imageMap'

type Props = {
  /** For saving a biller. Cards of this bank can't be saved here. */
  beneficiaryFlow?: boolean
  showFilters?: boolean
  offers?: (serviceTypeCode: string) => boolean
  onSelectBiller: (serviceTypeCode: string) => void
}

/** The billers by category. If one has several services, the customer chooses one of them. */
export function BillerPicker({ beneficiaryFlow, showFilters, offers = () => true, onSelectBiller }: Props) {
  const { t } = useTranslation()
  const billers = useBillers()
  const [options, setOptions] = useState<NamedService[]>([])
  const [show, setShow] = useState(false)
  const [filter, setFilter] = useState<BillFilter>()

  const choose = (services: NamedService[]) => {
    if (services.length === 1) return onSelectBiller(services[0]!.serviceTypeCode)
    setOptions(services)
    setShow(true)
  }
  const categories = (billers.response?.[beneficiaryFlow ? 'beneServiceTypes' : 'serviceTypes'] ?? [])
    .map(({ category, data }) => ({
      category,
      groups: data
        .map((group) => payableServices(group.data, t).filter(({ serviceTypeCode }) => offers(serviceTypeCode)))
        .filter((services) => services.length),
    }))
    .filter(({ groups }) => groups.length)
  const filters = getFilters(t).filter((one) => getFilteredList(categories, one).length)

  return (
    <>
      {showFilters && filters.length > 0 && <FilterChips filters={filters} onFilterSelected={setFilter} />}
      <Loaded state={billers} isEmpty={() => !categories.length}>
        {() =>
          getFilteredList(categories, filter).map(({ category, groups }) => (
            <Section key={category} title={categoryName(t, category)} gap="none">
              {groups.map((services) => {
                const group = services[0]?.serviceGroup
                return (
                  <ListRow
                    key={group}
                    left={getIconInfo(group)}
                    title={groupName(t, group)}
                    text={t(`billPaymentBeneficiaries.billers.${group}.text`, { defaultValue: '' })}
                    onPress={() => choose(services)}
                  />
                )
              })}
            </Section>
          ))
        }
      </Loaded>
      <ServiceSubtypePicker
        serviceGroup={options[0]?.serviceGroup}
        biller={options}
        show={show}
        setShow={setShow}
        onSelectSubType={({ serviceTypeCode }) => onSelectBiller(serviceTypeCode)}
      />
    </>
  )
}

type SubtypeProps<Service> = {
  serviceGroup?: string
  biller: Service[]
  show: boolean
  setShow: (show: boolean) => void
  onSelectSubType: (service: Service) => void
}

export function ServiceSubtypePicker<Service extends { name: string }>(props: SubtypeProps<Service>) {
  const { serviceGroup, biller, show, setShow, onSelectSubType } = props
  const { t } = useTranslation()
  const choose = (service: Service) => {
    setShow(false)
    onSelectSubType(service)
  }
  return (
    <Sheet
      visible={show}
      onDismiss={() => setShow(false)}
      title={groupName(t, serviceGroup)}
      text={t('rechargeBillPayments.selectServiceType')}
    >
      <View>
        {biller.map((service, at) => (
          <View key={service.name}>
            {at > 0 && <LineSeparator />}
            <ListRow left={getIconInfo(serviceGroup)} title={service.name} onPress={() => choose(service)} />
          </View>
        ))}
      </View>
    </Sheet>
  )
}
