/*
 * Fills a row with one icon for each goal, anew whenever GamePlay announces a level's data, and
 * scales the row to its parent's width.
 */
using Game;

namespace Tessim;

/// <summary>The level's goals in a row, with what is left of each.</summary>
public sealed class GoalDisplayUI : Singleton<GoalDisplayUI>
{
    const float Spacing = 26;

    public IReadOnlyList<GoalDisplayIcon> GoalDisplayIconList { get; private set; } = [];

    public static SceneObject View()
    {
        var row = new SceneObject("Goals") { new GoalDisplayUI(), new Row { Spacing = Spacing } };
        row.Height = GoalDisplayIcon.Height;
        return row;
    }

    protected override void OnStarted() => GamePlay.Instance!.OnLevelDataInitialized += Show;

    void Show(Level level)
    {
        foreach (var old in GoalDisplayIconList)
            old.Object.Destroy();
        GoalDisplayIconList = [.. (level.goals ?? []).Select(goal => GoalDisplayIcon.View(goal, isTappable: true))];
        foreach (var icon in GoalDisplayIconList)
            Object.Add(icon);
        // Gaps lie only between icons: three give 3 * 262 − 26 = 760. Plaster.Fit scales by this
        // width, so it must be set first.
        Object.Width = GoalDisplayIconList.Count * (GoalDisplayIcon.Width + Spacing) - Spacing;
        Plaster.Fit(Object, Object.Parent!.Width);
    }
}
