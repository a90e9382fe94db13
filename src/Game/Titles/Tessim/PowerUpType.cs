/*
 * Names the helpers; each value keys a page in TessimPowerupInfoPopup.
 */
namespace Tessim;

public enum PowerUpType { Trash, Bomb, Fill }
