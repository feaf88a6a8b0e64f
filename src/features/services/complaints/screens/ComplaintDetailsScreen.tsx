import { useTranslation } from 'react-i18next'
import '@/core/journey/texts'
import { type ROUTE_COMPLANT_DETAILS, ROUTE_HELP_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { backToHelp, lookInComplaints, withReference } from '../../help/backToHelp'
import { caseName } from '../../help/caseName'
import { OwnWordsPage } from '../components/OwnWordsPage'
import { requestComplaint } from '../state'

export default function ComplaintDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_COMPLANT_DETAILS>) {
  const { requestData, about } = route.params
  const { t } = useTranslation()
  const { send, waiting } = useOrder(requestComplaint, {
    onSuccess: ({ referenceNo }) =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('global.contactForm.complaint.received'),
        subHeading: withReference(referenceNo, t('global.contactForm.complaint.receivedText')),
        btnText: t('global.contactForm.backToHelpScreen'),
        navTo: ROUTE_HELP_SCREEN,
      }),
    lost: lookInComplaints(),
  })
  return (
    <OwnWordsPage
      about={requestData.compliantContext ?? ''}
      title={t('global.contactForm.options.RaisCompaint')}
      heading={t('global.contactForm.complaint.tellUs')}
      onExit={backToHelp}
      exitTitle={t('codes.wealthOnboarding.return_back.confirmation')}
      exitText={t('codes.wealthOnboarding.return_back.warning_not_saved')}
      rows={[
        {
          label: t('global.contactForm.complaint.topic'),
          value: caseName(requestData.caseSubType || requestData.caseType),
        },
        { label: t('global.contactForm.complaint.about'), value: about?.name, note: about?.identifier },
      ]}
      label={t('global.contactForm.complaint.description')}
      onSend={(description) => send({ ...requestData, description })}
      waiting={waiting}
    />
  )
}
