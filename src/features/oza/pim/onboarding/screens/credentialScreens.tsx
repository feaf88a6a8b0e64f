import { useTranslation } from 'react-i18next'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { ListRow, Page, PageHeading, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED,
  ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useOrder } from '@/core/state/useOrder'
import { formatIban } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { CreatePasswordForm } from '@/features/access/registration/components/CreatePasswordForm'
import { Username } from '@/features/access/registration/components/Username'
import { useAuthCardJourneyUsername } from '@/features/access/registration/state'
import { getDocsToShow } from '@/features/identity/shared/documents'
import { EFRInfoErrorCodes } from '@/features/identity/shared/errorCodes'
import { getCustomerName } from '@/features/products/productUtilities'
import { PimAdjustEventCodes, PimAdjustEventNames, usePimOnboardingAnalytics } from '../analytics'
import { showError } from '../errors'
import { pimEtbChildOnBoardingCreateCredential, useChildOnboardingInfo } from '../state'
import '../texts'

const stay = () => {}

export function ETBChildOnboardCreateUserNameScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.username')
  // The account is open by now: a slip of the finger must not leave it without a login.
  useBackKey(stay)
  return (
    <Page title={text('header')} progress={0.8} onBack={false}>
      <Username
        disableHeading
        usernameInfo={<PageHeading heading={text('title')} />}
        inputLabelText={text('inputLabelText')}
        onSuccess={() => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD)}
      />
    </Page>
  )
}

const showFailure = () => showError({ errorCode: EFRInfoErrorCodes.E_CREATE_USERNAME_FAILED })

export function ETBChildOnboardCreateUserPasswordScreen() {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.password')
  const { username } = useAuthCardJourneyUsername()
  const { send, waiting } = useOrder(pimEtbChildOnBoardingCreateCredential, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED),
    onError: (error) => (error.errorCode ? showError(error) : showFailure()),
    // Sending the same again does no harm.
    onLost: showFailure,
  })
  return (
    <Page title={text('header')} progress={0.9} onBack={false}>
      <CreatePasswordForm
        heading={text('title')}
        inputLabelText={text('inputLabelText')}
        confirmInputLabelText={text('confirmInputLabelText')}
        loading={waiting}
        onConfirmValid={(password) => send({ username, password })}
      />
    </Page>
  )
}

export function ChildAccountCreatedScreen() {
  const { t } = useTranslation()
  const { eidOcrNameFront, accountInfo } = useChildOnboardingInfo()
  const { username } = useAuthCardJourneyUsername()
  const { openAccountSuccess } = usePimOnboardingAnalytics()
  const { fireAdjustEvent } = useAnalytics()
  const text: TextsOf<'codes.oza.pim.etbChildOnboarding.accountOpened'> = (key: string) =>
    t(`codes.oza.pim.etbChildOnboarding.accountOpened.${key}`, { name: getCustomerName(eidOcrNameFront) })
  const documents = getDocsToShow(accountInfo?.efrJourneyFlow)
  useOnOpen(() => {
    openAccountSuccess()
    const adjustEventName = isOzaApp() ? PimAdjustEventNames.PIM_Final_Success : PimAdjustEventNames.VPIM_Final_Success
    fireAdjustEvent({ adjustEventName, adjustEventCode: PimAdjustEventCodes[adjustEventName] })
  })
  const rows = [
    { label: text('username'), value: username },
    { label: text('accountNumber'), value: accountInfo?.accountNo },
    { label: text('iban'), value: formatIban(accountInfo?.iban) },
  ]
  return (
    <ReceiptPage title={text('title')} text={text('message')} summary={{ rows }} onDone={backToDashboard}>
      {documents.length > 0 && (
        <Section title={text('docsRequired.title')} gap="none">
          {documents.map((name) => (
            <ListRow key={name} icon={<DocumentIcon />} title={text(`docsRequired.${name.toLowerCase()}`)} />
          ))}
        </Section>
      )}
    </ReceiptPage>
  )
}
