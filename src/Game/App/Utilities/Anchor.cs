/*
 * Names nine points of a rectangle, row by row from the top.
 */
namespace Game;

public enum Anchor
{
    none = 0,
    topLeft = 1,
    topCenter = 2,
    topRight = 3,
    centerLeft = 4,
    centerCenter = 5,
    centerRight = 6,
    bottomLeft = 7,
    bottomCenter = 8,
    bottomRight = 9,
}
