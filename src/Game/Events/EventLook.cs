using static Game.Look;

namespace Game;

/// <summary>What the screens of all events show alike.</summary>
static class EventLook
{
    public static SceneObject Bar(LiveEvent one, float width, float height = 64)
    {
        var bar = Look.Bar("progress", width, height);
        var fill = bar.Find("fill")!;
        var share = Math.Clamp((float)one.Done / Math.Max(1, one.Goal), 0, 1);
        fill.Active = share > 0;
        fill.Get<Shape>()!.Fill = one.Color.WithAlpha(255);
        fill.Size = new(Math.Max(fill.Size.X * share, fill.Size.Y), fill.Size.Y);
        bar.Add(Caption(one.ProgressText, height * 0.62f, "amount"));
        return bar;
    }

    public static SceneObject Prize(EventReward reward) => reward.Game != BonusGame.None
        ? Icon(reward.Game == BonusGame.Wheel ? "wheel" : "slot-machine", 170).Object
        : InRow(50, Amount(Currency.Coins, reward.Coins), Amount(Currency.Golden, reward.Golden));

    /// <summary>To the next level, or back to the one in play.</summary>
    public static PushButton PlayButton(Popup popup) => SceneDictator.IsInGameScene()
        ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, popup.Close)
        : Push("PlayEvent", string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Player.level), Tone.Action, () =>
        {
            popup.Closed = null;
            popup.Close();
            App.Meta.LoadScene(SceneType.Game, immediate: false);
        });

    /// <summary>More coins for something that players do anyway. It is paled for those who don't get them.</summary>
    public static SceneObject Extras(bool areGiven, params (string Icon, decimal Coins, string Text)[] extras)
    {
        var row = InRow(22, [.. extras.Select(extra => (SceneObject?)Extra(extra.Icon, extra.Coins, extra.Text))]);
        if (!areGiven)
            row.Add(new OpacityGroup { Saturation = 0.4f });
        return row;
    }

    static SceneObject Extra(string icon, decimal coins, string text) => new("extra")
    {
        Field(), new Column { Spacing = 12, Padding = new(40, 26) },
        Icon(icon, 110), InRow(10, Icon(Currency.Coins.Icon, 64), Heading("+" + LocalNumbers.Show(coins), 58)), Paragraph(text, 36),
    };

    static SceneObject? Amount(Currency currency, int amount) => amount == 0 ? null
        : InRow(14, Icon(currency.Icon, 92), Heading(amount.ToString(App.getGameEcon.numberFormatInt), 62, name: "amount"));
}
