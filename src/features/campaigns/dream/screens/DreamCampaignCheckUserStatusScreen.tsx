import { useTranslation } from 'react-i18next'
import { WaitingPage } from '@/core/components/layouts/WaitingPage'
import type { TextKey } from '@/core/i18n/textKeys'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING, ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useRead } from '@/core/state/useRead'
import { isDreamType, NOT_INTERESTED } from '../constants'
import { fetchDreamCampaignEligibility } from '../state'

/** Fetches the customer's status in the campaign, then opens the matching screen in place of this one. */
export default function DreamCampaignCheckUserStatusScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const turnAway = (heading: TextKey, subHeading: TextKey) =>
    showMessage(navigation, {
      variant: 'error',
      closing: true,
      heading: t(heading),
      subHeading: t(subHeading),
      btnText: t('global.backToDashBoard'),
      navTo: backToDashboard,
    })
  const eligibility = useRead(fetchDreamCampaignEligibility, undefined, {
    onSuccess: ({ dream: dreamType = '' }) => {
      if (dreamType === NOT_INTERESTED)
        turnAway(
          'codes.oza.dreamCampaign.checkUserStatus.title',
          'codes.oza.dreamCampaign.checkUserStatus.notInterested',
        )
      else if (isDreamType(dreamType)) navigation.replace(ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES, { dreamType })
      else navigation.replace(ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING, { dreamType })
    },
    onError: () => turnAway('errors.somethingSeemsWrong', 'errors.thisCouldBeBecause'),
  })
  return <WaitingPage state={eligibility} />
}
