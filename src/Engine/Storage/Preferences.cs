namespace Engine;

public static class Preferences
{
    public static void Flush()
    {
    }
}
