import { Industries } from '../components/Industries'
import '../texts'

const SponsorHighRiskBusiness = () => (
  <Industries step="sponsorBusiness" heading={'codes.kyc.sponsor.highRiskQuestion'} />
)

export default SponsorHighRiskBusiness
