import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ListRow, ResultPage, useUserSegment } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { ROUTE_GUILDLINE_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToHelp } from '../../help/backToHelp'

/** Gold and Private customers get a faster reply. */
const getTextPerSegment = (segment = '') => (/GOLD|PRIVATE/.test(segment) ? 'priority' : 'regular')

export default function EscalationSuccessScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { userSegments } = useUserSegment()
  useBackKey(backToHelp)
  return (
    <ResultPage
      title={t('global.contactForm.escalationComplaint.success.title')}
      text={t(`global.contactForm.escalationComplaint.${getTextPerSegment(userSegments)}`)}
      action={{ label: t('global.contactForm.escalationComplaint.success.back'), onPress: backToHelp }}
    >
      <InfoMessageRow infoMessage={t('global.contactForm.escalationComplaint.success.desc')} />
      <ListRow
        icon={<DocumentIcon />}
        title={t('global.contactForm.escalationComplaint.success.downloadLink')}
        text={t('global.contactForm.escalationComplaint.success.downloadDesc')}
        onPress={() => navigation.navigate(ROUTE_GUILDLINE_VIEW)}
      />
    </ResultPage>
  )
}
