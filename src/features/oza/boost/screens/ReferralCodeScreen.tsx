import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BOOST_DASHBOARD_VIEW,
  ROUTE_BOOST_GROUP_HISTORY,
  ROUTE_BOOST_JOIN_GROUP_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { DisplayUserNameConcentModal } from '../components/DisplayUserNameConcentModal'
import { GroupCard } from '../components/GroupCard'
import { JOIN_ERROR_TYPE, JOIN_GROUP_ERRORCODE } from '../joinErrors'
import { boostGroupJoin, boostGroupReferral } from '../state'
import type { Group } from '../types'

const openGroup = (groupCode: string) => finishJourney(ROUTE_BOOST_GROUP_HISTORY, { groupCode })

/** Finds a group by its code, shows it, and joins it. */
export default function ReferralCodeScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const form = useForm({ code: '' }, { code: rules.required() }, { keeps: false })
  const code = form.values.code.trim().toUpperCase()
  const [found, setFound] = useState<{ code: string; group: Group }>()
  const [isSheetOpen, setSheetOpen] = useState(false)
  const [agree, setAgree] = useState<boolean | null>(null)
  const group = found?.code === code ? found.group : undefined

  const onError = ({ errorCode }: ApiFailure, { tell }: { tell: () => void }) => {
    setSheetOpen(false)
    if (errorCode === JOIN_GROUP_ERRORCODE) openGroup(code)
    else if (errorCode && errorCode in JOIN_ERROR_TYPE)
      navigation.navigate(ROUTE_BOOST_JOIN_GROUP_ERROR, { errorType: errorCode })
    else tell()
  }
  const lookUp = useLazyRead(boostGroupReferral, {
    onSuccess: (response, sent) =>
      response.isMember ? openGroup(sent) : setFound({ code: sent, group: { ...response, groupCode: sent } }),
    onError,
  })
  const join = useOrder(boostGroupJoin, {
    onSuccess: (_, { groupCode }) => openGroup(groupCode),
    onError,
    lost: { navTo: ROUTE_BOOST_DASHBOARD_VIEW, btnText: t('codes.oza.boost.groupCreation.error.footer') },
  })

  return (
    <Page
      title={t('codes.oza.boost.dashboard.groups.join.title')}
      heading={t('codes.oza.boost.joinGroup.heading')}
      intro={t('codes.oza.boost.joinGroup.intro')}
      action={
        group
          ? { label: t('codes.oza.boost.joinGroup.join'), onPress: () => setSheetOpen(true) }
          : {
              label: t('codes.oza.boost.joinGroup.find'),
              onPress: form.submit(() => lookUp.send(code)),
              loading: lookUp.waiting,
            }
      }
    >
      <TextField
        label={t('codes.oza.boost.joinGroup.code')}
        autoCapitalize="characters"
        autoCorrect={false}
        {...form.text('code')}
      />
      {group && <GroupCard group={group} />}
      {group && isSheetOpen && (
        <DisplayUserNameConcentModal
          agree={agree}
          onToggle={setAgree}
          onDismiss={() => setSheetOpen(false)}
          loading={join.waiting}
          onClickFooter={() => join.send({ groupCode: code, displayName: Boolean(agree) })}
        />
      )}
    </Page>
  )
}
