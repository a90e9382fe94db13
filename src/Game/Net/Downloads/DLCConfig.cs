namespace Game;

/// <summary>Which content a title fetches after its start.</summary>
public class DLCConfig
{
    public int version = 130;

    /// <summary>The names of the bundles.</summary>
    public List<string> packing_tags = [];
}

public partial class AppConfigs
{
    public DLCConfig dlcConfig = new();
}
