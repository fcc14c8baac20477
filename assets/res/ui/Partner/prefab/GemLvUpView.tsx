/*
 * Shows a gem's current and next level side by side, the attribute changes this brings, two lines
 * of explanation and the button that starts the upgrade.
 */
import { GemLvUpView } from '@/gear/gems/gemLvUpView'
import { Package } from '@/gear/layout'
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Changes } from '@/ui/kit/growth'
import { Amount } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'

const WIDTH = 540

/**
 * The levels read from left to right around the arrow: current spans -79 to 51, arrow 56 to 100,
 * next 106 to 246, so wider numbers need the neighbours moved. The four Changes rows share the
 * bind name attNode, which leaves their order as the only thing that tells them apart.
 */
export default (
  <GemLvUpView>
    <Package title="GemsLvUp.Title">
      <node name="gem" w={WIDTH} h={164}>
        <Part part="Toys:hollow" w={WIDTH} h={164} />
        <ItemCell bind="gemItem" x={-170} size={124} />
        <Amount bind="curLV" langId="Public.Lv" x={-14} w={130} h={56} size={40} />
        <Piece piece="arrow" x={78} w={44} h={50} />
        <Amount bind="nextLV" langId="Public.Lv" x={176} w={140} h={64} size={50} fill="#8df06a" />
        <Part part="Toys:plastic" w={WIDTH} h={164} />
      </node>
      {[1, 2, 3, 4].map(() => (
        <Changes bind="attNode" />
      ))}
      <Part part="Toys:label" w={WIDTH} h={104}>
        <Text langId="GemsLvUp.desp1" y={24} w={500} h={48} size={20} lineHeight={23} />
        <Text langId="GemsLvUp.desp2" y={-22} w={500} h={28} size={20} fill={QUIET} />
      </Part>
      <GreenButton
        bind="upgrade"
        langId="BaseCar.upLv"
        w={380}
        h={96}
        size={36}
        onClick="onOneKeyLvUpClicked"
      />
    </Package>
  </GemLvUpView>
)
