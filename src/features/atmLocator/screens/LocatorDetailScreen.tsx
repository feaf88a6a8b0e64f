import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'
import { ListRow, Page, Section } from '@/core/components'
import { BankIcon, LocationIcon } from '@/core/components/icons/drawings'
import type { Position } from '@/core/maps/mapTypes'
import { hasPosition } from '@/core/maps/mapTypes'
import type { ATM_LOCATOR_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { LocationsMap } from '../components/LocationsMap'
import { isFullService, positionOf } from '../locationUtils'

/** Opens directions in the phone's map app. */
const directionsTo = ({ latitude, longitude }: Position) =>
  Platform.select({
    ios: `https://maps.apple.com/?daddr=${latitude},${longitude}`,
    android: `geo:0,0?q=${latitude},${longitude}`,
    default: `https://www.google.com/maps/dir/?api=1&destination=${latitude},${longitude}`,
  })

export default function LocatorDetailScreen({ route }: ScreenProps<typeof ATM_LOCATOR_DETAIL>) {
  const { bankDetail } = route.params
  const { t } = useTranslation()
  const { title, addresstext, type, distance } = bankDetail
  const position = positionOf(bankDetail)
  const isPlaced = hasPosition(position)
  return (
    <Page
      title={t(type?.value === 'ATM' ? 'atmLocator.atm' : 'atmLocator.branch')}
      heading={title?.value}
      action={isPlaced && { label: t('atmLocator.directions'), onPress: () => openOutside(directionsTo(position)) }}
    >
      {isPlaced && <LocationsMap data={[bankDetail]} />}
      <Section gap="none">
        {!!addresstext?.value && (
          <ListRow
            icon={<LocationIcon />}
            title={addresstext.value}
            text={distance && t('atmLocator.away', { distance })}
          />
        )}
        {isFullService(bankDetail) && (
          <ListRow icon={<BankIcon />} title={t('atmLocator.fullService')} text={t('atmLocator.fullServiceText')} />
        )}
      </Section>
    </Page>
  )
}
