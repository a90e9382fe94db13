using static Game.Look;

namespace Game;

/// <summary>A wheel of prizes that is spun once. What it will show is paid as it starts to turn.</summary>
public sealed partial class BonusGameWheelPopup : Popup
{
    const float PullBack = 15, PullSeconds = 0.6f, SpinSeconds = 4, FunSeconds = 1.5f, Step = 360f / WheelPrizes.Wedges;
    const int FewestTurns = 3, MostTurns = 5;

    /// <summary>How far a wedge's edge pushes the pointer, in degrees, and how long it takes to fall back.</summary>
    const float Kick = 24, KickSeconds = 0.22f;

    /// <summary>What gave the player the game.</summary>
    public required string Source;

    /// <summary>Runs as the prize is paid.</summary>
    public Action? Paid;

    readonly List<Prize> prizes = WheelPrizes.Draw(Random.Shared);
    SceneObject wheel = null!, winner = null!, title = null!, pointer = null!, stage = null!;
    PushButton spin = null!, collect = null!;
    Prize won;
    Tween? spinning;
    double hastensFrom = double.PositiveInfinity;

    /// <summary>The way out is through the prize.</summary>
    public override bool HearsBackKey => false;

    public static BonusGameWheelPopup Example() => new() { Source = "Example" };

    protected override void OnCreated() => collect.Object.Active = false;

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
        spinning = new Sequence()
            .Append(wheel.TurnTo(PullBack, PullSeconds).Ease(Ease.OutQuad))
            .Append(Tweens.To(() => PullBack, Turn, end, SpinSeconds).Ease(Ease.OutCubic))
            .On(this).Then(Stop);
        spin.Object.FadeTo(0, 0.3f);
        hastensFrom = Clock.Now + FunSeconds;
    }

    /// <summary>A touch ends the wait, once there was something to see.</summary>
    protected override void OnFrame()
    {
        if (Pointer.WasPressed && Clock.Now >= hastensFrom)
            spinning?.Complete();
    }

    /// <summary>Clicks as each wedge passes the pointer.</summary>
    void Turn(float degrees)
    {
        if (MathF.Floor(degrees / Step) != MathF.Floor(wheel.Rotation / Step))
        {
            AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", 0);
            pointer.Rotation = degrees < wheel.Rotation ? Kick : -Kick;
            pointer.TurnTo(0, KickSeconds).Ease(Ease.OutBack);
        }
        wheel.Rotation = degrees;
    }

    void Stop()
    {
        winner.Active = true;
        winner.Get<Wedges>()!.FadeTo(0.15f, 0.35f).Loop();
        ThrowConfetti(Object);
        ShowPrize();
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
