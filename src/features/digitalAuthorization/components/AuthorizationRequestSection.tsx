import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Card, ColourTag, EmptyState, PageHeading, Text } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_PDF_VIEWER_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { getFormattedDate } from '@/core/utils/dates'
import { getBorderColor, getLabelColor, requestName } from '../decisions'
import type { AuthorizationRequest } from '../state'

export type RequestType = 'active' | 'history'

function AuthorizationRequestCard({ request, type }: { request: AuthorizationRequest; type: RequestType }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const navigation = useNavigation()
  const { status, requestDateTime, dateOfExpiry, userName } = request
  return (
    <Card.Base border flat style={{ borderColor: theme.get(getBorderColor(request)) }}>
      <View style={styles.head}>
        <Text wrap variant="subtitle2">
          {requestName(request)}
        </Text>
        {type === 'history' && (
          <ColourTag
            text={t(`digitalAuthorization.authorizationScreen.${status}`, { defaultValue: status })}
            tagColor={theme.get(getLabelColor(status))}
          />
        )}
      </View>
      <ReviewList
        rows={[
          {
            label: t('digitalAuthorization.authorizationScreen.Requestedon'),
            value: getFormattedDate(requestDateTime),
          },
          { label: t('digitalAuthorization.authorizationScreen.Expiringon'), value: getFormattedDate(dateOfExpiry) },
          { label: t('digitalAuthorization.authorizationScreen.Requestby'), value: userName },
        ]}
      />
      {type === 'active' && (
        <Button
          transparent
          icon={<DocumentIcon />}
          onPress={() => navigation.navigate(ROUTE_PDF_VIEWER_SCREEN, { request })}
        >
          {t('digitalAuthorization.pdfViewScreen.pdfView')}
        </Button>
      )}
    </Card.Base>
  )
}

export function AuthorizationRequestSection({
  requests,
  type,
}: {
  requests: AuthorizationRequest[]
  type: RequestType
}) {
  const text = useTexts('digitalAuthorization.authorizationScreen')
  if (requests.length === 0)
    return type === 'active' ? (
      <EmptyState title={text('emptyActiveTitle')} text={text('emptyActive')} />
    ) : (
      <EmptyState title={text('historyTitle')} text={text('emptyHistory')} />
    )
  return (
    <>
      <PageHeading
        heading={text(type === 'active' ? 'activeTitle' : 'historyTitle')}
        intro={text(type === 'active' ? 'activeDesc' : 'historyDesc')}
      />
      {requests.map((request, at) => (
        <AuthorizationRequestCard key={request.transactionReferenceNumber ?? at} request={request} type={type} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
})
