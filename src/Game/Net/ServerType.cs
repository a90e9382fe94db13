/*
 * Tells two kinds of server apart by fixed numbers.
 */
namespace varnholt.net;

public enum ServerType
{
    GAME_SERVER = 0,
    ADMIN_SERVER = 1,
}
