using static Game.Look;

namespace Game;

/// <summary>What the screens of all events show alike.</summary>
static class EventLook
{
    /// <summary>A lower row has room for the plain bar alone.</summary>
    public const float LowestWithPictures = 50;

    /// <summary>Of what stands on a low bar.</summary>
    const int MostLetters = 8;

    public static SceneObject Bar(LiveEvent one, float width, float height = 64)
    {
        var bar = Meter.View("progress", width, height);
        (bar.Color, bar.Share) = (one.Color.WithAlpha(255), (float)one.Done / Math.Max(1, one.Goal));
        bar.Text = height < LowestWithPictures && one.ProgressText.Length > MostLetters ? one.LevelText : one.ProgressText;
        return bar.Object;
    }

    /// <summary>Nothing when only the prize still waits.</summary>
    public static SceneObject? TimeLeft(LiveEvent one, float size, Action? ended = null) =>
        one.TimeEnd > DateTimeCheat.UtcNow ? Countdown.View(() => one.TimeEnd ?? DateTime.MinValue, ended, size, Countdown.Short) : null;

    public static SceneObject Prize(EventReward reward, float size = 92) => reward.Game != BonusGame.None
        ? Icon(reward.Game == BonusGame.Wheel ? "wheel" : "slot-machine", 1.85f * size).Object
        : InRow(size / 2, Amount(Currency.Coins, reward.Coins, size), Amount(Currency.Gems, reward.Gems, size), Amount(Currency.Golden, reward.Golden, size));

    /// <summary>To the next level, or back to the one in play.</summary>
    public static PushButton PlayButton(Popup popup) => SceneDictator.IsInGameScene()
        ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, () =>
        {
            // The list, from which it may have been opened, isn't what the player wants to go on with.
            popup.Closed = null;
            popup.Close();
        })
        : Push("PlayEvent", string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Player.level), Tone.Action, () =>
        {
            popup.Closed = null;
            popup.Close();
            App.Meta.LoadScene(SceneType.Game, immediate: false);
        });

    /// <summary>Pays the prize, which flies to the balances, and closes the popup.</summary>
    /// <param name="coins">Where they are shown; the popup itself when it isn't said, and so for the golden currency.</param>
    public static PushButton CollectButton(Popup popup, LiveEvent one, SceneObject? coins = null, SceneObject? golden = null)
    {
        var button = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward);
        button.Clicked = () =>
        {
            var prize = one.Reward;
            if (prize == null || !one.Collect())
                return;
            button.Interactable = false;
            if (prize.Golden > 0)
                Currency.Golden.Fly(from: golden ?? popup.Object, amount: prize.Golden);
            if (prize.Gems > 0)
                Currency.Gems.Fly(from: popup.Object, amount: prize.Gems);
            if (prize.Coins > 0)
                Currency.Coins.Fly(from: coins ?? popup.Object, amount: prize.Coins, then: popup.Close);
            else
                popup.Close();
        };
        return button;
    }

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

    static SceneObject? Amount(Currency currency, int amount, float size) => amount == 0 ? null
        : InRow(0.15f * size, Icon(currency.Icon, size), Heading(LocalNumbers.Show(amount), 0.67f * size, name: "amount"));
}
