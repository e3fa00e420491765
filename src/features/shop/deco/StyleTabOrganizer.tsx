import { TabToCome } from '../TabToCome';

export function StyleTabOrganizer() {
  return <TabToCome title="cashShop.decoTab" />;
}
