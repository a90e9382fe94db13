/*
 * Sets the mode through DifficultySettingManager.Choose, so the starting level moves and the
 * setting is saved, just as from the popup.
 */
namespace Game;

public sealed class Tweakpages_Difficulty : FeaturePage<Tweakpages_Difficulty, DifficultySettingManager>
{
    [Option(Group = "Difficulty")]
    public DifficultyMode Mode { get => Feature.Mode; set => Feature.Choose(value); }
}
