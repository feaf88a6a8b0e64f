import { Confirmed } from '../components/Confirmed'
import type { PurchaseSuccess } from '../routes'

export default function InsurancePurchaseSuccessScreen({ route }: { route: { params: PurchaseSuccess } }) {
  const { description1, description2, ...purchase } = route.params
  return <Confirmed {...purchase} description={description1} message={description2} />
}
