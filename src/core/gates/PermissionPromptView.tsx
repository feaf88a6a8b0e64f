import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Base } from '@/core/components/layouts/Base'
import { MessagePage } from '@/core/components/messages/MessagePage'

export const PermissionType = { NOTIFICATION: 'notification' } as const

type Props = {
  headerIcon?: ReactNode
  /** Forms the keys of the texts. */
  id: (typeof PermissionType)[keyof typeof PermissionType]
  onPrimaryButtonPress?: () => void
  onSecondaryButtonPress?: () => void
}

/** Explains why the app asks for something before the phone does. */
export function PermissionPromptView({ headerIcon, id, onPrimaryButtonPress, onSecondaryButtonPress }: Props) {
  const { t } = useTranslation()
  const text = (suffix: string) => t(`permission.${id}.${suffix}`)
  return (
    <Base appbody={false}>
      <MessagePage
        mark={headerIcon}
        title={text('title')}
        text={text('subTitle')}
        actions={[
          // The keys are crossed: the text named primary declines.
          { label: text('primaryCta'), onPress: onSecondaryButtonPress, secondary: true },
          { label: text('secondaryCta'), onPress: onPrimaryButtonPress },
        ]}
      />
    </Base>
  )
}
