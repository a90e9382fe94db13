namespace Game;

/// <summary>The remembered answer of the test-device check.</summary>
public static class CompanyDevicesHelper
{
    public static bool cached, cachedValue;
}
