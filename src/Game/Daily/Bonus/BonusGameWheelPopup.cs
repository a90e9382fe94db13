using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A wheel of prizes that is spun once. What it will show is paid as it starts to turn.</summary>
public sealed class BonusGameWheelPopup : Popup
{
    const float Size = 860, Hub = 150, PullBack = 15, PullSeconds = 0.6f, SpinSeconds = 4, IconRadius = 300, Step = 360f / WheelPrizes.Wedges;
    const int FewestTurns = 3, MostTurns = 5;

    static readonly SKColor[] colors = [Palette.Hex("#FF8A4C"), Palette.Hex("#FFD25E"), Palette.Hex("#6CC5F0"), Palette.Hex("#8ED47A")];

    /// <summary>What gave the player the game.</summary>
    public required string Source;

    /// <summary>Runs as the prize is paid.</summary>
    public Action? Paid;

    readonly List<Prize> prizes = WheelPrizes.Draw(Random.Shared);
    SceneObject wheel = null!, winner = null!, title = null!;
    PushButton spin = null!, collect = null!;
    Prize won;

    /// <summary>The way out is through the prize.</summary>
    public override bool HearsBackKey => false;

    public static BonusGameWheelPopup Example() => new() { Source = "Example" };

    protected override SceneObject View()
    {
        wheel = new SceneObject("Wheel") { new Wedges { Colors = colors, Count = WheelPrizes.Wedges } };
        wheel.Size = new(Size);
        for (var i = 0; i < prizes.Count; i++)
            wheel.Add(Wedge(prizes[i], i));
        winner = new SceneObject("winner") { new Wedges { Colors = [SKColors.White.Fade(0.55f)], Count = 1, Sweep = Step } };
        winner.Size = new(Size);
        winner.Active = false;
        var hub = new SceneObject("hub") { new Shape { IsOval = true, Fill = Palette.DiscFace, Lip = new(12, Palette.MistEdge), Shadow = Shade(14) }, Icon("star", 96) };
        hub.Size = new(Hub);
        var rim = new SceneObject("rim") { new Shape { IsOval = true, Fill = Palette.Hex("#7B4A1E"), Shadow = Shade(30) } };
        rim.Size = new(Size + 44);
        var pointer = Icon("down", 110).Object.At(0, 30, Anchors.Top);
        var stage = new SceneObject("Stage") { rim, wheel, winner, hub, pointer };
        stage.Size = new(Size + 44);
        return new SceneObject("content")
        {
            (title = Caption(Localization.Localize("bonus_wheel_upper", "BONUS WHEEL"), 104).Object.At(0, 730)),
            stage.At(0, 130),
            (spin = Push("Spin", Localization.Localize("spin_upper", "SPIN"), Tone.Action, Spin)).Object.At(0, -620),
            (collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect)).Object.At(0, -620),
        }.Fill();
    }

    protected override void OnCreated() => collect.Object.Active = false;

    /// <summary>Clockwise from the top.</summary>
    static SceneObject Wedge(Prize prize, int index)
    {
        var (sin, cos) = MathF.SinCos(index * Step * MathF.PI / 180);
        var amount = Caption(LocalNumbers.Show(prize.Amount), 62);
        var wedge = new SceneObject($"Wedge{index + 1}") { new Column { Spacing = 0, Align = Align.Center }, Icon(prize.Currency.Icon, 110), amount };
        wedge.Rotation = -index * Step;
        return wedge.At(IconRadius * sin, IconRadius * cos);
    }

    void Spin()
    {
        spin.Interactable = false;
        var index = Random.Shared.Next(prizes.Count);
        if (BonusGames.OnlyPrize is { } only && prizes.FindIndex(prize => prize.Currency == only) is >= 0 and var wanted)
            index = wanted;
        won = prizes[index];
        won.Pay(Source, Events.WG_BONUSGAME_WHEEL);
        Paid?.Invoke();
        won.Currency.HoldBack(won.Amount, until: this);
        var end = -360 * Random.Shared.Next(FewestTurns, MostTurns + 1) + index * Step;
        new Sequence()
            .Append(wheel.TurnTo(PullBack, PullSeconds).Ease(Ease.OutQuad))
            .Append(Tweens.To(() => PullBack, Turn, end, SpinSeconds).Ease(Ease.OutCubic))
            .On(this).Then(Stop);
        spin.Object.FadeTo(0, 0.3f);
    }

    /// <summary>Clicks as each wedge passes the pointer.</summary>
    void Turn(float degrees)
    {
        if (MathF.Floor(degrees / Step) != MathF.Floor(wheel.Rotation / Step))
            AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", 0);
        wheel.Rotation = degrees;
    }

    void Stop()
    {
        winner.Active = true;
        winner.Get<Wedges>()!.FadeTo(0.15f, 0.35f).Loop();
        ThrowConfetti(Object);
        AudioController.Sounds?.PlayGameSpecificSound("CoinsLanding", 0);
        spin.Object.Active = false;
        collect.Object.Active = true;
        collect.Object.PunchScale(0.2f, 0.4f);
    }

    void Collect()
    {
        collect.Interactable = false;
        title.FadeTo(0, 0.2f);      // the counter may come there
        won.Currency.Fly(from: winner, amount: won.Amount, then: Close);
    }
}
