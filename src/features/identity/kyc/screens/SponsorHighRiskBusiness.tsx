import { IndustriesQuestion } from '../components/IndustriesQuestion'
import '../texts'

const SponsorHighRiskBusiness = () => (
  <IndustriesQuestion step="sponsorBusiness" heading={'codes.kyc.sponsor.highRiskQuestion'} />
)

export default SponsorHighRiskBusiness
