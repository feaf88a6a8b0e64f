import { useUserSegment } from '@/core/components'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Film } from '@/features/campaigns/shared/pictures'

/** The animation above an empty list. */
export function EmptyPicture({ of }: { of: 'noChallenges' | 'noGoals' }) {
  const url = pictureUrl(`oza/AE/mobile/pim/parent/${of}/${useUserSegment().userSegments}/landing.json`)
  return <Film url={url} loop={false} width={140} height={140} />
}
