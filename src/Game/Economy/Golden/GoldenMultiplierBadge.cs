using static Game.Look;

namespace Game;

/// <summary>What the runs of this level have collected, and the badge that tells how many times over it is paid. A tap on the badge leads to more.</summary>
public sealed class GoldenMultiplierBadge : SceneInstance<GoldenMultiplierBadge>
{
    const float Width = 150, Height = 80;

    readonly SceneObject news = NewsMark(46);
    Label multiplierText = null!;

    public static SceneObject View()
    {
        var button = Push("GoldenMultiplier", "", Tone.Action, () => Popups.Open(new GoldenMultiplierPopup()), Width, Height);
        var badge = button.Object.Add(new GoldenMultiplierBadge { multiplierText = LabelOf(button.Object) });
        button.Object.Add(badge.news);
        return new SceneObject("golden") { new Row { Spacing = 40 }, badge.Object, CounterView.Of(Currency.Golden.Icon, () => WordStreak.GoldenFromStreak) };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnGoldenMultiplierUpdate));
    }

    protected override void OnStarted() => OnGoldenMultiplierUpdate();

    void OnGoldenMultiplierUpdate()
    {
        multiplierText.Text = $"{GoldenMultiplierManager.Instance?.GetTotalMultipliers() ?? 1:##.#}X";
        news.Active = GoldenMultiplierManager.Instance is { CanBegin: true };
    }
}
