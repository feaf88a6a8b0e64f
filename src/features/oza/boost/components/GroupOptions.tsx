import { useTranslation } from 'react-i18next'
import { ListRow, Section, Sheet } from '@/core/components'
import { ChartIcon, CopyIcon, LogOutIcon } from '@/core/components/icons/drawings'
import { ROUTE_BOOST_GROUP_INTEREST_SLAB, ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useCopy } from '@/core/utils/useCopy'
import { isClosed } from '../deposits'
import type { Group } from '../types'

export function GroupOptions({ group, onDismiss }: { group: Group; onDismiss: () => void }) {
  const { t } = useTranslation()
  const { navigate } = useNavigation()
  const copy = useCopy()
  const { groupCode, slabName, memberContribution } = group
  const options = [
    {
      icon: <CopyIcon />,
      title: t('codes.oza.boost.groupHistory.menu.copy'),
      text: groupCode,
      onClick: () => copy(groupCode),
    },
    {
      icon: <ChartIcon />,
      title: t('codes.oza.boost.groupHistory.groupInterestSlab.header'),
      onClick: () => navigate(ROUTE_BOOST_GROUP_INTEREST_SLAB, { slabName }),
    },
    {
      icon: <LogOutIcon />,
      title: t('codes.oza.boost.leaveConfrimation.header'),
      onClick: () =>
        // If the bank doesn't send the contribution, the customer is still warned about the lost interest.
        navigate(ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION, {
          groupCode,
          isMemberContributed: memberContribution !== 0,
          hasClosed: isClosed(group),
        }),
    },
  ]
  return (
    <Sheet visible onDismiss={onDismiss} title={t('codes.oza.boost.groupHistory.menu.title')}>
      <Section gap="none">
        {options.map(({ onClick, ...row }) => (
          <ListRow
            key={row.title}
            {...row}
            onPress={() => {
              onDismiss()
              onClick()
            }}
          />
        ))}
      </Section>
    </Sheet>
  )
}
