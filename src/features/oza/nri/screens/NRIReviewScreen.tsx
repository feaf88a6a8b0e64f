import { useTranslation } from 'react-i18next'
import { CheckField, rules, useForm } from '@/core/components'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_NRI_ACCOUNT_EXISTS_SCREEN,
  ROUTE_NRI_CONFIRMATION_SCREEN,
  ROUTE_NRI_REVIEW_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { formatMobile, maskMobile } from '@/core/utils/masks'
import { customerDetails } from '@/features/casa/shared/state'
import { branchTitle, openNRIAccount } from '../state'

/** The refusal of a customer who already has an account at the partner bank. */
const NRI_ACCOUNT_EXISTS_SCREEN = 'ERR_ACCOUNT_EXISTS_SCREEN'

export default function NRIReviewScreen({ navigation, route }: ScreenProps<typeof ROUTE_NRI_REVIEW_SCREEN>) {
  const { t } = useTranslation()
  const { application, branch } = route.params
  const { address, city, state, pinCode, mobile } = application
  const { fullName } = useSession().sessionInfo
  const customer = useRead(customerDetails).response
  const consent = useForm(
    { agreed: false },
    { agreed: rules.required(t('codes.oza.dariruzBankNRI.reviewScreen.agreeFirst')) },
    { keeps: false },
  )
  const { send, waiting } = useOrder(openNRIAccount, {
    onSuccess: ({ reference }) => finishJourney(ROUTE_NRI_CONFIRMATION_SCREEN, { reference }),
    onError: ({ errorCode }, { tell }) =>
      errorCode === NRI_ACCOUNT_EXISTS_SCREEN ? finishJourney(ROUTE_NRI_ACCOUNT_EXISTS_SCREEN) : tell(),
  })
  const onEdit = () => navigation.goBack()
  const rows = [
    { label: t('codes.oza.dariruzBankNRI.reviewScreen.name'), value: fullName },
    {
      label: t('codes.oza.dariruzBankNRI.reviewScreen.address'),
      value: `${address}, ${city}, ${state} ${pinCode}`,
      onEdit,
    },
    { label: t('codes.oza.dariruzBankNRI.detailsScreen.mobile'), value: formatMobile(`+91 ${mobile}`), onEdit },
    {
      label: t('codes.oza.dariruzBankNRI.detailsScreen.preferredBranch'),
      value: branchTitle(branch),
      note: branch.ifscCode,
      onEdit,
    },
    {
      label: t('codes.oza.dariruzBankNRI.reviewScreen.uaeMobile'),
      value: customer?.mobile && maskMobile(customer.mobile),
    },
    { label: t('codes.oza.dariruzBankNRI.reviewScreen.email'), value: customer?.email },
  ]
  return (
    <ReviewPage
      summary={{ rows }}
      footer={<CheckField label={t('codes.oza.dariruzBankNRI.reviewScreen.consent')} {...consent.choice('agreed')} />}
      action={{
        label: t('codes.oza.dariruzBankNRI.reviewScreen.buttonLabel'),
        onPress: consent.submit(() => send(application)),
        loading: waiting,
      }}
    />
  )
}
