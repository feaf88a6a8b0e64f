import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded, Page, Section } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_BOOST_GROUP_HISTORY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useFreshRead } from '@/core/state/useFreshRead'
import { BoostDepositCard } from '../components/BoostDepositCard'
import { BoostGroupActionItem, getGroupActions } from '../components/BoostGroupActionItem'
import { GroupCard } from '../components/GroupCard'
import { Introduction } from '../components/Introduction'
import { isFirstTimeOzaBoost, setFirstTimeOzaBoostToFalse } from '../firstVisit'
import { ozaBoostFetchDeposits, ozaBoostFetchGroups } from '../state'

export default function OzaBoostDashboard({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const groups = useFreshRead(ozaBoostFetchGroups)
  const deposits = useFreshRead(ozaBoostFetchDeposits)
  const { isActionRestricted } = useEntitlement()
  const actions = getGroupActions(t).filter(({ restrictionKey }) => !isActionRestricted(restrictionKey))
  const [isFirstTime, setFirstTime] = useState<boolean>()
  useOnMount(() => isFirstTimeOzaBoost().then(setFirstTime))

  const endIntroduction = () => {
    setFirstTimeOzaBoostToFalse()
    setFirstTime(false)
  }

  const title = t('codes.oza.boost.dashboard.header')
  if (isFirstTime === undefined) return <Page title={title} />
  if (isFirstTime) return <Introduction onDone={endIntroduction} />

  const myGroups = (
    <Loaded
      state={groups}
      isEmpty={(list) => !list.length && !actions.length}
      empty={{ title: t('codes.oza.boost.dashboard.groups.none') }}
    >
      {(list) => (
        <>
          {list.map((group, at) => (
            <GroupCard
              key={group.groupCode ?? at}
              group={group}
              onPress={
                group.groupCode
                  ? () => navigation.navigate(ROUTE_BOOST_GROUP_HISTORY, { groupCode: group.groupCode })
                  : undefined
              }
            />
          ))}
          {actions.length > 0 && (
            <Section title={t('codes.oza.boost.dashboard.groups.start')} gap="sm">
              {actions.map((action) => (
                <BoostGroupActionItem key={action.id} action={action} />
              ))}
            </Section>
          )}
        </>
      )}
    </Loaded>
  )
  const myDeposits = (
    <Loaded
      state={deposits}
      empty={{
        picture: <SegmentPicture path="oza/AE/mobile/oza-boost/dashboard/no-deposits.svg" height={140} />,
        title: t('codes.oza.boost.dashboard.deposits.none'),
        text: t('codes.oza.boost.dashboard.deposits.noneText'),
      }}
    >
      {(list) => list.map((deposit) => <BoostDepositCard key={deposit.dealReferenceNumber} deposit={deposit} />)}
    </Loaded>
  )
  return (
    <TabbedPage
      title={title}
      tabs={[
        { label: t('codes.oza.boost.dashboard.groups.tab'), content: myGroups },
        { label: t('codes.oza.boost.dashboard.deposits.tab'), content: myDeposits },
      ]}
    />
  )
}
