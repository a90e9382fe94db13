// The least of what isn't there yet, each answering "absent". A class that arrives takes its stand-in's place: delete it here.

using System.Collections;

namespace Game;

public class MinigameAudioController
{
    public static MinigameAudioController? Instance => null;
    public void PlayCoinCollect() { }
}

public static class FacebookPlugin
{
    public enum FBTasks { TASK_NONE, TASK_LOGIN }
    public static bool IsLoggedIn { get; internal set; }
    internal static bool CanLogIn;
    public static bool TaskAvailable(FBTasks task) => CanLogIn && !IsLoggedIn;
    public static void PerformTask(FBTasks task) { }
}

public class MinigamesConfig
{
    public List<string> minigames = [];
}

public partial class AppConfigs
{
    public MinigamesConfig minigamesConfig = new();
}
