import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components'
import { BlockedIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { ROUTE_AUTHORIZATION_APPROVAL_REJECTION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { type Decision, RequestAction } from '../decisions'
import type { AuthorizationRequest } from '../state'

/** The two buttons for a request, and the confirmation sheet. */
export function useDecision(request: AuthorizationRequest, canApprove = true) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [requestAction, setRequestAction] = useState<Decision>(RequestAction.APPROVE)
  const [isSheetOpen, setIsSheetOpen] = useState(false)

  const openSheet = (decision: Decision) => () => {
    setRequestAction(decision)
    setIsSheetOpen(true)
  }
  const close = () => setIsSheetOpen(false)
  const decide = () => {
    close()
    navigation.navigate(ROUTE_AUTHORIZATION_APPROVAL_REJECTION, { request, requestAction })
  }
  const texts =
    requestAction === RequestAction.APPROVE ? 'digitalAuthorization.approveModal' : 'digitalAuthorization.rejectModal'
  return {
    buttons: {
      secondary: { label: t('digitalAuthorization.pdfViewScreen.reject'), onPress: openSheet(RequestAction.REJECT) },
      action: {
        label: t('digitalAuthorization.pdfViewScreen.approve'),
        onPress: openSheet(RequestAction.APPROVE),
        disabled: !canApprove,
      },
    },
    sheet: (
      <Sheet
        visible={isSheetOpen}
        onDismiss={close}
        icon={requestAction === RequestAction.APPROVE ? <ShieldIcon /> : <BlockedIcon />}
        title={t(`${texts}.title`)}
        text={t(`${texts}.info`)}
        secondary={{ label: t('digitalAuthorization.rejectModal.back'), onPress: close }}
        action={{ label: t(`${texts}.confirm`), onPress: decide }}
      />
    ),
  }
}
