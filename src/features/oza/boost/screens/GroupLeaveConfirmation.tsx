import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CheckField, Page, TextBold } from '@/core/components'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { popToTopThenNavigate } from '@/core/navigation/navigationService'
import {
  ROUTE_BOOST_DASHBOARD_VIEW,
  ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION,
  ROUTE_BOOST_GROUP_LEAVE_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { formatNumber } from '@/core/utils/amounts'
import { STAMP } from '@/core/utils/pictureUrl'
import { boostGroupLeave, ozaBoostMakeDepositTransferInfo } from '../state'
import { useBoostConfig } from '../useBoostConfig'

export default function GroupLeaveConfirmation({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION>) {
  const { t } = useTranslation()
  const { groupCode, isMemberContributed = false, hasClosed = false } = route.params
  const { amountAllowedPerGroup, membersInGroup } = useBoostConfig()
  const [agreed, setAgreed] = useState(false)

  const onError = () =>
    showMessage(navigation, {
      variant: 'error',
      heading: t('codes.oza.boost.leaveConfrimation.error.heading'),
      subHeading: t('codes.oza.boost.leaveConfrimation.error.message'),
      btnText: t('codes.oza.boost.leaveConfrimation.error.bottomCta'),
    })
  const leaving = useOrder(boostGroupLeave, {
    onSuccess: ({ amount = 0, toAccount: accNum = '' }) =>
      popToTopThenNavigate(ROUTE_BOOST_GROUP_LEAVE_SUCCESS, { isMemberContributed, amount, accNum }),
    onError,
    lost: { navTo: ROUTE_BOOST_DASHBOARD_VIEW, btnText: t('codes.oza.boost.groupCreation.error.footer') },
  })
  const transferInfo = useLazyRead(ozaBoostMakeDepositTransferInfo, {
    onSuccess: ({ financialTxnNumber: finTxnNo = '' }) => leaving.send({ groupCode, finTxnNo }),
    onError,
  })

  return (
    <Page
      title={t('codes.oza.boost.leaveConfrimation.header')}
      picture={
        <SegmentPicture path={`oza/AE/mobile/oza-boost/groupLeave/leave-confirmation.svg${STAMP}`} height={160} />
      }
      heading={t('codes.oza.boost.leaveConfrimation.main')}
      footer={
        isMemberContributed && (
          <CheckField
            label={t('codes.oza.boost.leaveConfrimation.contributor.tnc')}
            value={agreed}
            onChange={setAgreed}
          />
        )
      }
      secondary={{ label: t('codes.oza.boost.leaveConfrimation.footer1'), onPress: () => navigation.goBack() }}
      action={{
        label: t('codes.oza.boost.leaveConfrimation.footer2'),
        onPress: () => (isMemberContributed ? transferInfo.send() : leaving.send({ groupCode })),
        disabled: isMemberContributed && !agreed,
        loading: transferInfo.waiting || leaving.waiting,
      }}
    >
      <TextBold
        variant="paragraph4"
        boldVariant="caption1"
        text={t(
          `codes.oza.boost.leaveConfrimation.${isMemberContributed ? 'contributor' : 'nonContributer'}.${hasClosed ? 'closed' : 'des'}`,
          {
            amountAllowedPerGroup: formatNumber(amountAllowedPerGroup),
            membersInGroup,
          },
        )}
      />
    </Page>
  )
}
