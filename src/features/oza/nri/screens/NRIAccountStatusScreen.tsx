import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { InfoMessageRow, ResultPage, TextBold } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { NRIContactModal } from '../components/contacts'

export default function NRIAccountStatusScreen({ route }: ScreenProps<typeof ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN>) {
  const text = useTexts('codes.oza.nriBankPhase2.bankAccountStatusScreen')
  const [showsContacts, setShowsContacts] = useState(false)
  const isSuccess = route.params?.statusAccount === 'SUCCESS'
  return (
    <ResultPage
      variant={isSuccess ? 'success' : 'error'}
      title={text(isSuccess ? 'successTitle' : 'errorTitle')}
      text={text('errorSubtitle')}
      action={{ label: text('buttonLabel'), onPress: backToDashboard }}
    >
      {isSuccess && (
        <TextBold
          align="center"
          variant="paragraph4"
          boldVariant="caption1"
          text={`${text('successMessage')} **${text('successMessageContact')}**${text('successMessageContact2')}`}
          boldTextprops={{ style: styles.link }}
          boldTouchableProps={{ onPress: () => setShowsContacts(true) }}
        />
      )}
      <InfoMessageRow infoMessage={text(isSuccess ? 'successMessage2' : 'errorMessage')} />
      <NRIContactModal visible={showsContacts} onDismiss={() => setShowsContacts(false)} />
    </ResultPage>
  )
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
