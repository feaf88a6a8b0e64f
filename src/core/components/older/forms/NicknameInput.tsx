import { useState } from 'react'
import type { FieldValues } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { AlertSheet } from '@/core/components/sheets/AlertSheet'
import { type ControlledInputProps, CustomTextInputWithController } from './CustomTextInputWithController'

/** The customer's own name for an account or a payee, with an explanation of its use. */
export function NicknameInput<Values extends FieldValues>(props: ControlledInputProps<Values>) {
  const { t } = useTranslation()
  const [explains, setExplains] = useState(false)
  const close = () => setExplains(false)
  return (
    <>
      <CustomTextInputWithController
        label={t('utilityLabel.nickname_input')}
        tip={t('utilityTips.nicknameHelper')}
        returnKeyType="done"
        right={
          <Icon
            touchable
            size={20}
            themeVariant="neutral.BlueishGray"
            aria-label={t('global.nickNameInfoTitle')}
            onPress={() => setExplains(true)}
          >
            <InfoIcon />
          </Icon>
        }
        {...props}
      />
      <AlertSheet
        visible={explains}
        title={t('global.nickNameInfoTitle')}
        message={t('global.nickNameInfoMessage')}
        leftIcon={<InfoIcon />}
        iconProps={{ size: ICON_SIZE.M }}
        actionLabel={t('global.okayIgetIt')}
        onSelect={close}
        onDismiss={close}
      />
    </>
  )
}
