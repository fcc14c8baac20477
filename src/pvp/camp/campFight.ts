/** Where they fight around the camp. */
export const CAMP_FIGHT = { title: 'battleUI001.营地', background: 'Battle/texture/campfire' }
