/** What stands in the room of a new couple: the picture at each position. It lays a floor of its own later. */
export const firstFurniture = {
  wallPaper: 'room/wallPaper',
  leftWall: 'room/window',
  rightWall: 'room/painting',
  carpet: 'room/carpet',
  leftBackSmall: 'room/plant',
  rightBackSmall: 'room/lamp',
};
