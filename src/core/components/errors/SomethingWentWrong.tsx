import { View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { Spacer } from '@/core/components/spacing/Spacer'
import { backToDashboard } from '@/core/navigation/navigationService'

type ErrorTexts = { errorMessage?: string; errorDetails?: string }

/** The general texts for an error, with a picture above them. */
export function ErrorBlock({ errorMessage, errorDetails }: ErrorTexts) {
  const { t } = useTranslation()
  return (
    <MessageBlock
      centered
      mark={<StatusPicture variant="warning" />}
      title={errorMessage ?? t('errors.somethingSeemsWrong')}
      titleID="somethingSeemsWrong"
      text={errorDetails ?? t('errors.thisCouldBeBecause')}
    />
  )
}

type Props = ErrorTexts & {
  marginHorizontal?: number
  marginVertical?: number
  onBackToDashBoard?: () => void
}

/** Shown in place of a page whose data couldn't be loaded, with a button to the home. */
export function SomethingWentWrong({ marginHorizontal = 0, marginVertical = 0, onBackToDashBoard, ...texts }: Props) {
  const { t } = useTranslation()
  const leave = () => {
    onBackToDashBoard?.()
    backToDashboard()
  }
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center', marginHorizontal, marginVertical }}>
      <ErrorBlock {...texts} />
      <Spacer size="lg" />
      <Button transparent onPress={leave}>
        {t('global.backToDashBoard')}
      </Button>
    </View>
  )
}
