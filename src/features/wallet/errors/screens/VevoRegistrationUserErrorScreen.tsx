import { useTranslation } from 'react-i18next'
import { ListRow, ResultPage, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { BankIcon, IdCardIcon, LocationIcon } from '@/core/components/icons/drawings'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_ATM_LOCATOR, type ROUTE_VEVO_REGISTRATION_USER_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { userDataFields } from '../../sdk/errorCodes'

/** A tab of the branch locator. */
const BRANCHES = 1

export default function VevoRegistrationUserErrorScreen({
  route,
}: ScreenProps<typeof ROUTE_VEVO_REGISTRATION_USER_ERROR>) {
  const { t } = useTranslation()
  const texts = 'vevo.sdkErrors.userDataRegistrationError'
  const field = t(`${texts}.fields.${userDataFields[route.params.info.exception] ?? 'information'}`)
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="error"
      title={t(`${texts}.title`)}
      text={t(`${texts}.message`, { field })}
      action={{ label: t(`${texts}.bottomCta`), onPress: backToDashboard }}
    >
      <Section title={t(`${texts}.subHeading`)}>
        <ListRow icon={<IdCardIcon />} title={t(`${texts}.directive1`)} />
        <ListRow icon={<BankIcon />} title={t(`${texts}.directive2`)} />
        <ListRow
          icon={<LocationIcon />}
          title={t(`${texts}.travellingTitle`)}
          text={t(`${texts}.contactUsText`)}
          onPress={() => finishJourney(NAVIGATOR_ATM_LOCATOR, { activeTab: BRANCHES })}
        />
      </Section>
    </ResultPage>
  )
}
