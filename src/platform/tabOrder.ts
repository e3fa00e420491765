// Phones have no Tab key to keep in order.
export {};
