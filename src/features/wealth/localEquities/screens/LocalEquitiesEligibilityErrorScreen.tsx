import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, ResultPage } from '@/core/components'
import { MailIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { useEquitiesExit, useLocalEquities } from '../hooks'
import { ELIGIBILITY_ERROR_CODE } from '../localEquitiesConstants'

export default function LocalEquitiesEligibilityErrorScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.error')
  const contact = useTexts('codes.wealthOnboarding.localEquities.contact')
  const { onExit } = useEquitiesExit()
  const [{ error }] = useState(useLocalEquities().velmoraSecuritiesOnboardingEligibility)

  const known = Object.entries(ELIGIBILITY_ERROR_CODE).find(([, code]) => code === error?.errorCode)?.[0]
  const reason = known ?? (error && !error.isIneligible ? 'failed' : 'other')
  const home = { label: t('common.backToHome'), onPress: onExit }
  const retry = { label: t('common.tryAgain'), onPress: () => navigation.replace(NAVIGATOR_LOCAL_EQUITIES) }
  const hasFailed = reason === 'failed'
  return (
    <ResultPage
      variant={hasFailed ? 'warning' : 'info'}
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
            onPress={() => openOutside(`tel:${contact('mobileNo').replaceAll(' ', '')}`)}
          />
          <ListRow
            icon={<MailIcon />}
            title={contact('write')}
            text={contact('emailId')}
            onPress={() => openOutside(`mailto:${contact('emailId')}`)}
          />
        </View>
      )}
    </ResultPage>
  )
}
