using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>Says what a help does when the player meets it first. Its button uses it at once, which is free.</summary>
public sealed class QuizmoorPowerupTutorialWindow : QuizPopup
{
    const float Width = 820;

    public required string Text, Icon;

    public static QuizmoorPowerupTutorialWindow Example() => new() { Text = "50/50\nRemove 2 wrong answers.\nTry it now!", Icon = "wand" };

    protected override SceneObject View()
    {
        var lines = Text.Split('\n', 2);
        return Card(Width, Shining(Icon, 200), Heading(lines[0], 84), Paragraph(lines.ElementAtOrDefault(1) ?? "", 52), Push("TryIt", Localization.Localize("try_it_upper", "TRY IT"), Tone.Action, Close, 520));
    }
}
