using System.Collections;

namespace Game;

/// <summary>The settings that the game server sends. With them features come and go, and cost more or less.</summary>
public sealed class Tweakpages_Knobs : BrightmoorTweakpagesParent<Tweakpages_Knobs>
{
    /// <summary>Only what is to change, such as {"word_gameplay": {"hint_cost": 50}}.</summary>
    [Option("Change knobs", Group = "Knobs")]
    public string ServerKnobs
    {
        get => "";
        set
        {
            App.Storage.Change(Json.Read(value) as IDictionary ?? throw new FormatException("""say what changes, such as {"word_gameplay": {"hint_cost": 50}}"""));
            App.TakeKnobs();
            RenewScene();
        }
    }
}
