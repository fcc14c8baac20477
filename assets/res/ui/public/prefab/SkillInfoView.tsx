/*
 * Layout of the window about one skill: an icon with the name of its kind, the effect under a
 * heading, and a last line in the `BAD` colour for `unLockDesp`. The window title comes through
 * `titleName`.
 */
import { SkillInfoView } from '@/partner/info/skillInfoView'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { Heading } from '@/ui/kit/panels'
import { BAD, QUIET } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <SkillInfoView>
    <ColumnWindow bindTitle="titleName" w={580}>
      <node name="kind" w={520} h={64}>
        <Icon bind="activeImg" x={-90} w={60} h={60} />
        <LangText bind="activeName" align="left" x={-50} size={25} fill={QUIET} />
      </node>
      <Heading langId="pView.SkillEffect" w={520} />
      <LangText bind="desp" w={500} size={24} lineHeight={32} />
      <Text bind="unLockDesp" w={500} size={21} fill={BAD} />
    </ColumnWindow>
  </SkillInfoView>
)
