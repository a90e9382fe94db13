// The least of what isn't there yet, each answering "absent". A class that arrives takes its stand-in's place: delete it here.

using System.Collections;

namespace Game;

public class MinigameAudioController
{
    public static MinigameAudioController? Instance => null;
    public void PlayCoinCollect() { }
}

public class MinigamesConfig
{
    public List<string> minigames = [];
}

public partial class AppConfigs
{
    public MinigamesConfig minigamesConfig = new();
}
