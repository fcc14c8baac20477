import type { Label } from '@/engine/pictures/label'
import { ListItem } from '@/ui/widgets/listItem'

/** One of the faces that a message may show. */
export class FaceKey extends ListItem<string> {
  face!: Label

  show(face: string) {
    this.face.text = face
  }
}
