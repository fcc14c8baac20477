/*
 * Lays out the screen for editing an existing guild. It shows the same charter table as the
 * founding page, above a save button that has two faces, one for a free change and one with a
 * price.
 */
import { CharterTable } from '@/social/guild/charterLayout'
import { GuildModifyView } from '@/social/guild/guildModifyView'
import { Room } from '@/social/guild/layout'
import { Guest } from '@/ui/figures/guestLayout'
import { GreenButton } from '@/ui/kit/buttons'
import { Amount } from '@/ui/kit/labels'
import { Bottom, Fill } from '@/ui/kit/pages'
import { Part, Picture } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'

/**
 * Both faces of the button fill the same space, so showing one means hiding the other. The free
 * face is active at the start and the cost node is not, so no price appears before the view asks
 * for it.
 */
export default (
  <GuildModifyView>
    <Room background="hallway" title="Guild.Information">
      <Fill top={150} bottom={290}>
        <CharterTable bind="charter" />
      </Fill>
      <Bottom h={280}>
        <Guest who="mabel" x={-262} y={-96} size={1.5} />
        <Part part="Guild:dog" x={262} y={-36} />
        <GreenButton name="save" y={-40} w={350} h={118} onClick="save">
          <Title bindNode="free" langId="Guild.Save" y={4} w={310} h={56} size={42} />
          <node bindNode="cost" active={false}>
            <Title langId="Guild.Save" y={24} w={310} h={50} size={38} />
            <Picture icon="atlas-Icons:gold" x={-50} y={-22} w={44} h={44} />
            <Amount bind="price" align="left" x={-22} y={-22} w={120} h={34} size={27} />
          </node>
        </GreenButton>
      </Bottom>
    </Room>
  </GuildModifyView>
)
