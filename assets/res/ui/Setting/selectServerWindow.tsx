/*
 * Frames the server lists in a window whose close button calls Back, with roles switched on.
 */
import { Window } from '@/ui/kit/windows'
import { SelectServerWindow } from '@/ui/login/selectServerWindow'
import { ServerLists } from '@/ui/login/serverLayout'

export default (
  <SelectServerWindow>
    <Window title="SelectServer.title" onClose="Back" w={680} h={480}>
      <ServerLists roles />
    </Window>
  </SelectServerWindow>
)
