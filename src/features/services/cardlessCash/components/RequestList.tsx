import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Card, ColourTag, errorFloatingMessage, Icon, Sheet, successFloatingMessage, Text } from '@/core/components'
import { DeleteIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { ReviewList } from '@/core/journey/ReviewList'
import { useOrder } from '@/core/state/useOrder'
import { useTheme } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { lookInRequests } from '../lookInRequests'
import { cashlessCardBlockRequest, type CashRequest } from '../state'

export const isActiveRequest = ({ status }: CashRequest) => status === 'ACTIVE'

function CardlessCashRequestItem({ requestInfo, onDelete }: { requestInfo: CashRequest; onDelete: () => void }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { amount, currency = 'AED', status, transactionDate, remitNo } = requestInfo
  return (
    <Card.Base border flat hideBottomPadding>
      <View style={styles.head}>
        <Text variant="subtitle1">{getCurrencyFormattedString(amount, currency)}</Text>
        {isActiveRequest(requestInfo) ? (
          <Icon touchable themeVariant="error" aria-label={t('cardlessCash.continueToDelete')} onPress={onDelete}>
            <DeleteIcon />
          </Icon>
        ) : (
          <ColourTag
            text={t(`cardlessCash.statuses.${status}`, { defaultValue: status })}
            tagColor={theme.get(status === 'REDEEMED' ? 'semantic.success' : 'neutral.BlueishGray')}
          />
        )}
      </View>
      <ReviewList
        rows={[
          { label: t('cardlessCash.generatedOn'), value: getFormattedDate(transactionDate) },
          { label: t('cardlessCash.transactonReferenceNumber'), value: remitNo },
        ]}
      />
    </Card.Base>
  )
}

/** An account's requests. Active ones can be deleted after a confirmation. */
export function RequestList({ accountNumber, requests }: { accountNumber: string; requests: CashRequest[] }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [referenceNumber, setReferenceNumber] = useState<string>()
  const close = () => setReferenceNumber(undefined)
  const { send, waiting } = useOrder(cashlessCardBlockRequest, {
    onSuccess: () => successFloatingMessage(dispatch, t('cardlessCash.requestDeleted'), true),
    onError: () => errorFloatingMessage(dispatch, t('cardlessCash.thisRequestCouldNotBeDeleted'), true),
    lost: lookInRequests(accountNumber),
  })
  return (
    <>
      {requests.map((request, at) => (
        <CardlessCashRequestItem
          key={request.remitNo ?? at}
          requestInfo={request}
          onDelete={() => setReferenceNumber(request.remitNo)}
        />
      ))}
      <Sheet
        visible={Boolean(referenceNumber)}
        onDismiss={close}
        icon={<DeleteIcon />}
        title={t('cardlessCash.areYouSure')}
        text={t('cardlessCash.areYouSureDetails')}
        secondary={{ label: t('common.cancel'), onPress: close }}
        action={{
          label: t('cardlessCash.continueToDelete'),
          onPress: () => referenceNumber && send({ accountNumber, referenceNumber }).then(close),
          loading: waiting,
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
})
