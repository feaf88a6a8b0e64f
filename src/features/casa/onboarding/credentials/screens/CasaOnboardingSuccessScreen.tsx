import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, ResultPage, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CalendarIcon, GlobeIcon, HomeIcon, IdCardIcon, UserPlusIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import type { Translate } from '@/core/i18n/textKeys'
import { slotLabel } from '@/core/journey/AppointmentSlots'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LOGIN_SETUP_USERNAME, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import { shareMessage } from '@/core/platform/share'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatNumber } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { formatIban } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { bookAppointmentSelector } from '../../appointment/state'
import { customerMoreInfoSelector } from '../../customerRecord'
import { employmentInfoSelector } from '../../employment/state'
import { setNavStackWitIndex } from '../../navigation'
import { getAccountCreatedLabel, getReferalLink } from '../../product/links'
import { useStep } from '../../useStep'
import { useHandOver } from '../../wealthBundle/useHandOver'

const REFERRAL_BONUS = 6000

const highRiskDocs = (t: Translate) => [
  { icon: <IdCardIcon />, text: t('codes.casa.onboarding.successScreen.highRisk.emiratedId') },
  { icon: <GlobeIcon />, text: t('codes.casa.onboarding.successScreen.highRisk.passport') },
  { icon: <HomeIcon />, text: t('codes.casa.onboarding.successScreen.highRisk.proofOfAddress') },
]

export default function CasaOnboardingSuccessScreen() {
  const { t } = useTranslation()
  // Frozen on mount: a link may start another application on top of this page, which clears these records.
  const [{ accountCreated, selectedProductDetails, appRefId }] = useState(useAppSelector(customerMoreInfoSelector))
  const [{ isGoldEligible }] = useState(useAppSelector(employmentInfoSelector))
  const [{ date, fromTime, toTime }] = useState(useAppSelector(bookAppointmentSelector))
  const { isAwaited, handOver, waiting } = useHandOver()
  const { logAnalyticEvents } = useStep('AccountOffer', 'Success', { adjustEventName: 'ZCongrats2_page_loaded' })
  const productLabel = getAccountCreatedLabel(t, selectedProductDetails.productLabel)
  const variant = accountCreated.isHighRisk ? 'highRisk' : 'nonHighRisk'

  const openSignIn = () => setNavStackWitIndex([ROUTE_NEW_OR_EXISTING_USER_SCREEN, ROUTE_LOGIN_SETUP_USERNAME])
  const signIn = () => {
    logAnalyticEvents({
      adjustEventName: 'ZGo_Back_home_page_is_clicked',
      gaEventName: 'CASA_AccountOffer_Success_SignIn',
    })
    if (isAwaited) handOver()
    else openSignIn()
  }
  useBackKey(signIn)
  const refer = () => {
    logAnalyticEvents({ adjustEventName: 'ZRefer_button_clicked' })
    shareMessage(
      t('codes.casa.onboarding.successScreen.invitation', {
        link: getReferalLink(isGoldEligible, selectedProductDetails.productType),
      }),
    )
  }

  return (
    <ResultPage
      title={t(`codes.casa.onboarding.successScreen.${variant}.title`)}
      text={t(`codes.casa.onboarding.successScreen.${variant}.text`, { productLabel })}
      action={{ label: isAwaited ? t('common.continue') : t('common.logIn'), onPress: signIn, loading: waiting }}
      // Lets the customer log in even if the investment can't be set up.
      secondary={isAwaited && { label: t('common.logIn'), onPress: openSignIn }}
    >
      <ReviewList
        rows={[
          { label: t('common.accountNumber'), value: accountCreated.accountNo },
          { label: t('common.iban'), value: formatIban(accountCreated.ibanNumber) },
          { label: t('codes.casa.onboarding.successScreen.reference'), value: accountCreated.appRefId || appRefId },
        ]}
      />
      {daysUntil(date) >= 0 && (
        <BenefitRow
          icon={<CalendarIcon />}
          title={[getFormattedDate(date), slotLabel({ timeslotStart: fromTime, timeslotEnd: toTime })].join(
            t('common.comma'),
          )}
          text={t(`codes.casa.onboarding.bookAppointment.${variant}Desc`)}
        />
      )}
      {accountCreated.isHighRisk ? (
        <Section title={t('codes.casa.onboarding.successScreen.highRisk.bring')}>
          {highRiskDocs(t).map((document) => (
            <BenefitRow key={document.text} {...document} />
          ))}
        </Section>
      ) : (
        <Section title={t('codes.casa.onboarding.successScreen.nonHighRisk.referFriendsFamily')}>
          <ListRow
            icon={<UserPlusIcon />}
            title={t('codes.casa.onboarding.successScreen.nonHighRisk.referFriends')}
            text={
              isOzaApp()
                ? t('codes.casa.onboarding.successScreen.nonHighRisk.referralBonusOza')
                : t('codes.casa.onboarding.successScreen.nonHighRisk.referralBonus', {
                    productLabel,
                    amount: formatNumber(REFERRAL_BONUS),
                  })
            }
            onPress={refer}
          />
        </Section>
      )}
    </ResultPage>
  )
}
