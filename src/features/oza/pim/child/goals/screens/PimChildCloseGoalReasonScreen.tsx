/*
 * Asks why a goal is being closed and for consent to the terms, then sends the order that ends it.
 * The shared hook supplies the goal, the readiness flag and a notice shown above the consent line.
 * The button works only when the hook is ready, consent is given and the reason is not blank.
 */
import { useState } from 'react'
import { Page, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_PIMCHILD_COMPLETE_GOAL_REASON } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { pageUrl } from '@/core/utils/pageUrl'
import { NoteField } from '../../components/NoteField'
import { PrimaryAccount } from '../components/PrimaryAccount'
import { usePimChildCompleteGoal } from '../usePimChildCompleteGoal'

export default function PimChildCloseGoalReasonScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_REASON>) {
  const { type } = route.params
  const text = useTexts('codes.oza.pim.child.goals.complete.reason')
  // The balance in the message is read from the goal that the hook returns, not from the route
  // parameter passed in.
  const { goal, notice, isReady, loading, triggerCompleteGoalRequest } = usePimChildCompleteGoal(
    type,
    route.params.goalDetails,
  )
  // Held through useKept under the action type and the name 'reason', whereas consent below is
  // plain component state that starts over with each mount.
  const [reason, setReason] = useKept(type, 'reason', '')
  const [isAgreed, setIsAgreed] = useState(true)
  return (
    <Page
      title={text('title')}
      heading={text('heading')}
      footer={
        <>
          {notice}
          <ConsentLine
            value={isAgreed}
            onChange={setIsAgreed}
            text={`${text('tnc.part1')} <terms>${text('tnc.part2')}</terms> ${text('tnc.part3')}`}
            links={{ terms: pageUrl('TERMS_OZA_URL') }}
          />
        </>
      }
      action={{
        label: text('bottomCta'),
        // Outer spaces are dropped here and in the disabled check alike, so a reason made only of
        // spaces cannot be sent.
        onPress: () => triggerCompleteGoalRequest(reason.trim()),
        disabled: !isReady || !isAgreed || !reason.trim(),
        loading,
      }}
    >
      <NoteField
        label={text('placeholder')}
        value={reason}
        onChangeText={setReason}
        tipOf={(left) => `${text('charsLeft')} ${left}`}
      />
      <Text>{text('message', { amount: aed(goal.availableBalance) })}</Text>
      <PrimaryAccount />
    </Page>
  )
}
