import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, ResultPage, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { GiftIcon } from '@/core/components/icons/drawings'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_REFERRAL_AND_EARN_STACK } from '@/core/navigation/routeNames'
import { useOnMount } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { setCustomerInfo } from '../../onboarding/state'

export default function PostLoginUploadSuccessScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const mayRefer = !useEntitlement().isActionRestricted(ActionKeys.SERVICES_REFERRAL_VIEW)
  useOnMount(() => dispatch(setCustomerInfo({ customerPassportDetails: {}, customerVisaDetails: {} })))
  useBackKey(backToDashboard)
  return (
    <ResultPage
      title={t('codes.oza.efrOnboarding.accountOpened.success_capture_document.header')}
      text={t('codes.oza.efrOnboarding.accountOpened.success_capture_document.info_post_login')}
      action={{
        label: t('codes.oza.efrOnboarding.accountOpened.success_capture_document.button'),
        onPress: backToDashboard,
      }}
      secondary={
        mayRefer && {
          label: t('codes.oza.efrOnboarding.accountOpened.refer_button'),
          onPress: () => finishJourney(ROUTE_REFERRAL_AND_EARN_STACK),
        }
      }
    >
      {mayRefer && (
        <Section title={t('codes.oza.efrOnboarding.accountOpened.refer')} gap="none">
          <ListRow
            icon={<GiftIcon />}
            title={t('codes.oza.efrOnboarding.accountOpened.refer_header')}
            text={t('codes.oza.efrOnboarding.accountOpened.refer_info')}
          />
        </Section>
      )}
    </ResultPage>
  )
}
