import { useTranslation } from 'react-i18next'
import { type ROUTE_COMPLAINT_ATM_SELECTOR, ROUTE_COMPLANT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { LocatorPage } from '@/features/atmLocator/components/LocatorPage'
import type { LocationRecord } from '@/features/atmLocator/state'
import { backToHelp } from '../../help/backToHelp'

export default function ComplaintAtmScreen({ navigation, route }: ScreenProps<typeof ROUTE_COMPLAINT_ATM_SELECTOR>) {
  const { t } = useTranslation()
  const describe = ({ id, title, addresstext }: LocationRecord) =>
    navigation.navigate(ROUTE_COMPLANT_DETAILS, {
      requestData: { ...route.params.requestData, compliantContext: id },
      about: { name: title?.value, identifier: addresstext?.value },
    })
  return (
    <LocatorPage
      title={t('global.contactForm.complaint.whichAtm')}
      onExit={backToHelp}
      pick={({ ATMs }) => ATMs}
      onSelect={describe}
    />
  )
}
