/*
 * Registers three animations and four still pictures for the parent's screens as soon as it is
 * imported; it exports nothing.
 */
import { prizes } from '../../media/prizes'
import { circle } from '../../media/shapes'
import { art, goalArt, jar } from '../../media/teen'
import { animate, FOLDER, picture, square } from './pictures'

animate('onboarding/entryPoint/card', prizes.card.art)
animate('parent/noChallenges/*/landing', art.flag)
animate('parent/noGoals/*/landing', art.target)

const drawings = {
  'features/*/hold-pim-card': prizes.card.art,
  'welcomeBenefits/*/two-mobiles-coin': art.wallet,
  'welcomeBenefits/*/kids-group': jar(0.8, Object.values(goalArt)[0]!),
  'welcomeBenefits/*/person-mobiles': prizes.shield.art,
}
// The pale circle fills the square as the ground, and the scale of 0.85 draws the motif smaller
// than the default of 1.1.
for (const [path, drawing] of Object.entries(drawings))
  picture(`${FOLDER}/onboarding/${path}.svg`, square(drawing, circle(100, 100, 100, '#e5f6fe'), 0.85))
