namespace Engine;

/// <summary>What draws the window, by its own names; empty where the processor does.</summary>
public static class GraphicsCard
{
    public static string Name { get; set; } = "";
    public static string Vendor { get; set; } = "";
}
