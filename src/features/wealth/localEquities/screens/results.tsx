/*
 * Shows customers where they stand: how far the application has come, the numbers of an opened
 * account, or why the eligibility check gave no way in. The first two screens draw from a standing
 * that `useKnownOrLanding` hands back, and draw nothing without one. They also share `useOnward`,
 * which leads to the trading app or back to the IPO. Store, phone and mail links all go through
 * `useOpen`.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, ListRow, Page, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { MailIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { Reference } from '@/core/journey/ReceiptPage'
import { navWithReset } from '@/core/navigation/navigationService'
import { NAVIGATOR_IPO_SUBSCRIPTION, NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openUrl } from '@/core/platform/openUrl'
import { Trading } from '../components/illustrations'
import { LocalEquitiesProgressTracker } from '../components/LocalEquitiesProgressTracker'
import { isOpened, isSent } from '../firstStep'
import { useEligibility, useEquitiesTexts, useExit, useKnownOrLanding, useLocalEquities } from '../hooks'
import { ELIGIBILITY_ERROR_CODE, ScreenVariant, VELMORA_TRADE_APP } from '../localEquitiesConstants'
import { clearAllVelmSecurityDataRequest } from '../state'
import '../texts'

/** Opens an address outside the app, and says so when the phone can't. */
function useOpen() {
  const dispatch = useDispatch()
  const text = useEquitiesTexts('error')
  return async (url: string) => {
    if (!(await openUrl(url))) errorFloatingMessage(dispatch, text('notOpened'))
  }
}

/**
 * Returns a label and a handler that fit a page's `action` as they are. Any platform other than
 * iOS gets the Android link.
 */
function useGetApp() {
  const text = useEquitiesTexts('startTrading')
  const open = useOpen()
  const link = Platform.OS === 'ios' ? VELMORA_TRADE_APP.iosLink : VELMORA_TRADE_APP.androidLink
  return { label: text('getApp'), onPress: () => open(link) }
}

/** For somebody with an account: the app to trade with, or the way back to the IPO that it was opened for. */
function useOnward() {
  const text = useEquitiesTexts('confirmation')
  const dispatch = useDispatch()
  // Called even when the customer goes back to the IPO, because a hook may not depend on a
  // condition; its result is then just not used.
  const getApp = useGetApp()
  const isForIpo = useLocalEquities().userSelectedData.selectedItem?.isForIpo
  // The IPO flag was read in the render that offered this button, so clearing the state here
  // cannot change where the press leads.
  const toIpo = () => {
    dispatch(clearAllVelmSecurityDataRequest())
    navWithReset({}, NAVIGATOR_IPO_SUBSCRIPTION)
  }
  return isForIpo ? { label: text('toIpo'), onPress: toIpo } : getApp
}

/** The end of the application, and on later visits how far it has come. */
export function LocalEquitiesConfirmationScreen() {
  const { t } = useTranslation()
  const text = useEquitiesTexts('confirmation')
  const { onExit } = useExit()
  const onward = useOnward()
  // Two sources in order of preference: the answer to the terms just accepted, then the
  // eligibility, which counts only if it is opened or sent. On a later visit there may be no
  // posted answer, and the eligibility alone decides.
  const { postTermsConditions, velmoraSecuritiesOnboardingEligibility } = useLocalEquities()
  const known = velmoraSecuritiesOnboardingEligibility.response
  // An accepted application has been sent, whatever else its answer says.
  const standing = useKnownOrLanding(
    postTermsConditions.response ?? (known && (isOpened(known) || isSent(known)) && known),
  )
  // The back key leaves the journey just as the done button does, instead of stepping back into
  // the application. The call stands above the early return so that the hook runs in every render.
  useBackKey(onExit)
  if (!standing) return null

  // An opened account shows success, with the way onward as the main button and done as the
  // second. Otherwise the page shows progress, done becomes the main button and there is no second
  // one.
  const isOpen = isOpened(standing)
  const done = { label: t('codes.wealthOnboarding.done'), onPress: onExit }
  return (
    <ResultPage
      variant={isOpen ? 'success' : 'inProgress'}
      title={text(isOpen ? 'title' : 'waitingTitle')}
      text={text(isOpen ? 'text' : 'waitingText')}
      secondary={isOpen && done}
      action={isOpen ? onward : done}
    >
      <LocalEquitiesProgressTracker
        variant={ScreenVariant.CONFIRMATION_SCREEN}
        dfmObboardingValues={[standing.dfmNin, standing.tradingAccountNumber, standing.adxNin]}
      />
    </ResultPage>
  )
}

export function LocalEquitiesStartTradingScreen() {
  const text = useEquitiesTexts('startTrading')
  const header = useEquitiesTexts('appHeader')
  const eligibility = useEligibility()
  // Stricter than the confirmation: an application that is merely sent counts as no standing here,
  // since there is no opened account to show yet.
  const standing = useKnownOrLanding(eligibility && isOpened(eligibility) && eligibility)
  const onward = useOnward()
  if (!standing) return null
  return (
    <Page
      title={header('localEquities')}
      picture={<Trading width={180} />}
      heading={text('title')}
      intro={text('text')}
      action={onward}
    >
      {(['tradingAccountNumber', 'dfmNin', 'adxNin'] as const).map((field) => {
        // The field name does double duty, as the key into the standing and as the key of its
        // label, so the texts must use the same three names.
        const number = standing[field]
        return number && <Reference key={field} reference={number} label={text(field)} />
      })}
    </Page>
  )
}

export function LocalEquitiesEligibilityErrorScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useEquitiesTexts('error')
  const contact = useEquitiesTexts('contact')
  const { onExit } = useExit()
  const open = useOpen()
  // Keeps the eligibility state as it was when the page was mounted, so the reason shown does not
  // change under the customer if that state is cleared or read again.
  const [{ error }] = useState(useLocalEquities().velmoraSecuritiesOnboardingEligibility)

  // Looks up the name that belongs to the error's code. If the constants held `SOME_NAME: 'x'`,
  // the code 'x' would give `SOME_NAME`, and the page would use the texts `SOME_NAME.title` and
  // `SOME_NAME.text`. Every name in the constants therefore needs such a pair.
  const known = Object.entries(ELIGIBILITY_ERROR_CODE).find(([, code]) => code === error?.errorCode)?.[0]
  // An unlisted error counts as `failed` unless it is marked ineligible. An ineligible one, or no
  // error at all, gives `other`.
  const reason = known ?? (error && !error.isIneligible ? 'failed' : 'other')
  const home = { label: text('home'), onPress: onExit }
  const retry = { label: t('kit.tryAgain'), onPress: () => navigation.replace(NAVIGATOR_LOCAL_EQUITIES) }
  // Only `failed` offers another try, with home as the second button. The other reasons would not
  // change by asking again, so they get home alone and the contact rows.
  const hasFailed = reason === 'failed'
  // The two escapes around the phone number isolate it as left-to-right text, so that its groups
  // keep their order in a right-to-left language. For dialling the spaces are taken out: '12 34
  // 56' becomes `tel:123456`.
  return (
    <ResultPage
      variant="warning"
      title={text(`${reason}.title`)}
      text={text(`${reason}.text`)}
      secondary={hasFailed && home}
      action={hasFailed ? retry : home}
    >
      {!hasFailed && (
        <View>
          <ListRow
            icon={<PhoneIcon />}
            title={contact('call')}
            text={`\u2066${contact('mobileNo')}\u2069`}
            onPress={() => open(`tel:${contact('mobileNo').replaceAll(' ', '')}`)}
          />
          <ListRow
            icon={<MailIcon />}
            title={contact('write')}
            text={contact('emailId')}
            onPress={() => open(`mailto:${contact('emailId')}`)}
          />
        </View>
      )}
    </ResultPage>
  )
}
