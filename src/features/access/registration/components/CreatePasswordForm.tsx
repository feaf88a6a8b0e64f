import { useTranslation } from 'react-i18next'
import { CTAItemGrey, ICON_SIZE, Icon, Spacer, Text } from '@/core/components'
import { ShieldIcon } from '@/core/components/icons/drawings'
import { useTheme } from '@/core/theme/theme'
import { NewPasswordForm } from './NewPasswordForm'
import '../texts'

type Props = {
  onConfirmValid?: (password: string) => void
  disableButton?: boolean
  heading?: string
  inputLabelText?: string
  confirmInputLabelText?: string
}

/** The step in which somebody chooses a password. */
export function CreatePasswordForm({
  onConfirmValid = () => {},
  disableButton,
  heading,
  inputLabelText,
  confirmInputLabelText,
}: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <>
      <CTAItemGrey
        size="xs"
        right={null}
        left={
          <Icon chip chipSize={ICON_SIZE.XL} bgcolour={theme.get('semantic.warning')} colour="#FFFFFF">
            <ShieldIcon />
          </Icon>
        }
        middle={<Text variant="paragraph5">{t('loginSetup.password.securitytitle')}</Text>}
      />
      <Spacer size="lg" />
      <Text variant="subtitle1" role="heading">
        {heading ?? t('signup.password.heading')}
      </Text>
      <Spacer size="md" />
      <NewPasswordForm
        autoFocus
        inputLabelText={inputLabelText ?? t('signup.password.inputLabel')}
        confirmInputLabelText={confirmInputLabelText ?? t('signup.password.confirmInputLabel')}
        disableButton={disableButton}
        onConfirmValid={onConfirmValid}
      />
    </>
  )
}
