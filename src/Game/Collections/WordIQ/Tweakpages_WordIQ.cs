/*
 * Debug page that shows the word IQ's inner state as text and changes the player's IQ. Setting a
 * value goes through the IQ property, and the step buttons go through Hack_AddIQ.
 */
namespace Game;

public sealed class Tweakpages_WordIQ : FeaturePage<Tweakpages_WordIQ, WordIQManager>
{
    static readonly float[] steps = [0.005f, 0.01f, 0.1f, 1, 10];

    [Option(Group = "Gameplay")] public int WordsKnown => Feature.History.Count;

    [Option("Gameplay HUD")] public void IQGameplay() => ShowText("IQ Gameplay HUD", Feature.DebugGameplayLogic);

    [Option("Maths HUD", Group = "Logic")] public void IQMaths() => ShowText("IQ Maths HUD", WordIQManager.DebugLogic);
    [Option("Populated History HUD")] public void IQPopulatedHistory() => ShowText("Populated History", Feature.Debug_PopulatedHistoryFromLevel);
    [Option("Actual History HUD")] public void IQActualHistory() => ShowText("Actual History", Feature.Debug_ActualWordHistory);

    [Option(Group = "IQ Points")] public float IQ
    {
        get => WordIQManager.PlayerIQ;
        set
        {
            // An unchanged value is neither written again nor announced.
            if (value == IQ)
                return;
            WordIQManager.Hack_SetIQ(value);
            Toast($"Set Player IQ to {value}");
        }
    }

    /// <summary>
    /// Ten buttons, each step first upwards and then downwards; 0.005 gives AddIQ+0.005 and
    /// AddIQ-0.005, so the names stay distinct.
    /// </summary>
    protected override IEnumerable<DebugOption> MoreOptions => steps.Concat(steps.Select(step => -step)).Select(step => new DebugOption($"AddIQ{step:+0.###;-0.###}")
    {
        Label = $"{step:+0.###;-0.###}", Group = "IQ Points", Press = () =>
        {
            WordIQManager.Hack_AddIQ(step);
            // The change bypassed the IQ setter, so the page is told to read it again.
            NotifyPropertyChanged(nameof(IQ));
        },
    });
}
