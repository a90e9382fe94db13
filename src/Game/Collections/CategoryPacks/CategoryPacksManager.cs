namespace Game;

public static class CategoryPacksManager
{
    public static bool featureEnabled = true;
}
