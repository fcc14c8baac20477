/*
 * Builds the frames into which windows put their content: `Package` is a whole window with shade,
 * title and close button, `Leaflet` a sheet of paper with an optional heading. Both arrange their
 * children in a column and grow with it, so callers give a width and no height. Shade and close
 * button name `Close` as their handler, which the view has to offer.
 */
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { PieceButton } from '@/ui/kit/buttons'
import { LangTitle } from '@/ui/kit/labels'
import { Shade } from '@/ui/kit/panels'
import { Part } from '@/ui/kit/pictures'
import { Entrance } from '@/ui/widgets/entrance'
import { Surround } from '@/ui/widgets/surround'

/**
 * `w` and `spacing` shape the column, and the remaining props go to `body`. The frame finds its
 * content by the node name `column`, so that name must stay.
 */
interface PackageProps extends NodeProps {
  /** Text id of the name on it, or the field that gets its `LocalizationLable`. */
  title?: string
  bindTitle?: string
  spacing?: number
  children?: Children
}

/**
 * Goes into the padding below, 14 + 18 = 32. Above, the title plate hangs 48 into the box, and a
 * padding of 62 leaves 14 under it.
 */
const RIM = 14

/** A box of the toy shop over the dark, as high as what it holds from top to bottom. */
export const Package = ({ title, bindTitle, w = 620, spacing = 12, children, ...props }: PackageProps) => (
  <node name="Window">
    <Shade onClick="Close" />
    <node name="body" {...props} use={<Entrance />}>
      <node name="frame" use={[<BlockInput />, <Surround content="@column" />]}>
        <node use={[<Stretch left={10} right={10} top={10} bottom={10} />, <Mask />]}>
          <Sprite image="res/ui/Equipment/texture/package" w={720} h={1400} sizeMode="fill" />
        </node>
        <Part part="Toys:rim" w={w} h={100} use={<Stretch />} />
        <node w={430} h={78} use={<Stretch left={null} right={null} top={-30} bottom={null} />}>
          <Part part="Toys:logo" w={430} h={78} />
          <LangTitle name="title" langId={title} bind={bindTitle} y={1} w={366} h={46} size={36} angle={2} />
        </node>
        <node w={68} h={68} use={<Stretch left={null} right={-16} top={-16} bottom={null} />}>
          <PieceButton name="close" piece="close" onClick="Close" />
        </node>
      </node>
      <Arrange
        name="column"
        w={w}
        direction="column"
        paddingTop={62}
        paddingBottom={RIM + 18}
        spacingY={spacing}
      >
        {children}
      </Arrange>
    </node>
  </node>
)

/**
 * A sheet 540 wide has a heading of 480. Other props may replace the starting height, but `use`
 * comes after them, so the column stays.
 */
interface SheetProps extends NodeProps {
  title?: string
  children?: Children
}

/** Printed paper with a heading, as high as its lines. */
export const Leaflet = ({ title, w = 540, children, ...props }: SheetProps) => (
  <Part
    part="Toys:label"
    w={w}
    h={80}
    {...props}
    use={<Arrange direction="column" paddingTop={12} paddingBottom={18} spacingY={6} />}
  >
    {title ? (
      <LangTitle name="heading" langId={title} w={w - 60} h={30} size={23} fill="#3b2447" edge={0} />
    ) : null}
    {children}
  </Part>
)
