import type { ReactNode } from 'react'
import { Base } from '@/core/components/layouts/Base'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { useTexts } from '@/core/i18n/useTexts'

export const PermissionType = { NOTIFICATION: 'notification' } as const

type Props = {
  headerIcon?: ReactNode
  /** Part of the text keys. */
  id: (typeof PermissionType)[keyof typeof PermissionType]
  onPrimaryButtonPress?: () => void
  onSecondaryButtonPress?: () => void
}

/** Explains why the app needs a permission, before the phone's own dialog opens. */
export function PermissionPromptView({ headerIcon, id, onPrimaryButtonPress, onSecondaryButtonPress }: Props) {
  const text = useTexts(`permission.${id}`)
  return (
    <Base appbody={false}>
      <MessagePage
        mark={headerIcon}
        title={text('title')}
        text={text('subTitle')}
        actions={[
          // The keys are swapped: `primaryCta` is the text for declining.
          { label: text('primaryCta'), onPress: onSecondaryButtonPress, secondary: true },
          { label: text('secondaryCta'), onPress: onPrimaryButtonPress },
        ]}
      />
    </Base>
  )
}
