/*
 * Ends the onboarding: a user name, a first password, then a page with the new account. The first
 * two screens report their progress to analytics and move on when their form component calls back.
 * The last one reads the account from the response to the delivery details, so that response must
 * stay in the store until the customer leaves. Leaving clears all onboarding data.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { ListRow, Page, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE,
  ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { formatIban } from '@/core/utils/masks'
import { Username } from '@/features/access/registration/components/Username'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { getDocsToShow } from '../../shared/documents'
import { clearAllOnboardingData, erfOnBoardingCreateCredential } from '../state'
import '../texts'

export function CreateUserNameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
  // Called by `Username` on success, so the event counts completed user names and not attempts.
  const next = () => {
    fireEfrAdjustEvent(EfrAdjustEventNames.WUsername_completed)
    navigation.navigate(ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD)
  }
  return (
    <Page
      title={t('codes.oza.efrOnboarding.userCredential.header')}
      progress={0.85}
      onBack={false}
      onExit={backToDashboard}
      exitText={t('codes.oza.efrOnboarding.userCredential.leaving')}
    >
      <Username onSuccess={next} />
    </Page>
  )
}

/** It has a way back: the bank may refuse the user name only now. */
export function CreateUserPasswordScreen() {
  // Analytics hears of the password when it is submitted, but the journey finishes only in
  // `onCreated`, after the credentials exist.
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
  return (
    <Page title={t('codes.oza.efrOnboarding.userCredential.header')} progress={0.85}>
      <FirstPassword
        order={erfOnBoardingCreateCredential}
        onSubmit={() => fireEfrAdjustEvent(EfrAdjustEventNames.WPassword_completed)}
        onCreated={() => finishJourney(ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE)}
      />
    </Page>
  )
}

/**
 * The customer can leave this page only for the login, by the button or by the back key.
 */
export function AccountOpenDoneScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // The account comes from the slice that `logIn` clears, hence `useLast` around the selector.
  // Before a response arrives it may be undefined, which is why its fields are read with `?.`.
  const account = useLast(useAppSelector((state) => state.accountOnboarding.erfDeliveryDetailsReducer.response))
  // The journey decides which documents are listed. With an empty list the page says that nothing
  // comes next and shows just the account number and IBAN.
  const documents = getDocsToShow(account?.efrJourneyFlow)
  // Navigates first and clears afterwards, because the clearing empties the very response this
  // page shows.
  const logIn = () => {
    finishJourney(ROUTE_LOGIN_SETUP_USERNAME)
    dispatch(clearAllOnboardingData())
  }
  // The back key does the same as the button; otherwise it could leave the page with the
  // onboarding data still in the store.
  useBackKey(logIn)
  return (
    <ResultPage
      title={t('codes.oza.efrOnboarding.accountOpened.header')}
      text={t(
        documents.length
          ? 'codes.oza.efrOnboarding.accountOpened.documentsNext'
          : 'codes.oza.efrOnboarding.accountOpened.nothingNext',
      )}
      action={{ label: t('lable.login'), onPress: logIn }}
    >
      <View>
        {documents.map((name) => (
          <ListRow
            key={name}
            icon={<DocumentIcon />}
            title={t(`codes.oza.efrOnboarding.accountOpened.infoForCustomer.docsRequired.${name.toLowerCase()}`)}
          />
        ))}
        <ReviewList
          rows={[
            { label: t('codes.oza.efrOnboarding.accountOpened.accountNumber'), value: account?.accountNo },
            { label: t('codes.oza.efrOnboarding.accountOpened.iban'), value: formatIban(account?.iban) },
          ]}
        />
      </View>
    </ResultPage>
  )
}
