import { TabToCome } from '../TabToCome';

export function MineralTabOrganizer() {
  return <TabToCome title="cashShop.cashTab" />;
}
