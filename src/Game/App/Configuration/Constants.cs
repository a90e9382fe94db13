/*
 * Holds compile-time constants, whose values are copied into the code that uses them, so other
 * assemblies must be rebuilt after a change.
 */
namespace Game;

public static class GameVersion
{
    public const string ANDROID = "1.0.0", IOS = "1.0", WP = "1.0.0.0";
}

public static class ProjectConstants
{
    public const string GameEngine = "1.1", RootBranch = "master";
}

public static class CommonConst
{
    public const bool ENCRYPTION_PREFS = true;
}

public static class Const
{
    public const float COL_GAP_COEF = 0.4f;
    public const int NUM_SUBWORLD = 5;
}
