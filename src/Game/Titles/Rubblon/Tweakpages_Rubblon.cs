/*
 * Puts test options for the scratch cards on a page that RubblonHackBehavior hands to the game,
 * always the one shared instance. The page keeps no state and passes each press on to
 * SweepstakesController. Forced wins are amounts in dollars, so 0.01m is one cent and 0 asks for
 * the blank card.
 */
using Game;

namespace Rubblon;

public sealed class Tweakpages_Rubblon : TitlePage
{
    public static Tweakpages_Rubblon Instance { get; } = new();

    [Option("Get Scratch Cash ($0.10)", Group = "Game")]
    public void GetScratchCash() => SweepstakesController.Instance.PerformHack();

    [Option("Force Win: $0.01")] public void ForceWinCent() => SweepstakesController.Instance.RedeemHack(0.01m);
    [Option("Force Win: $1.00")] public void ForceWinDollar() => SweepstakesController.Instance.RedeemHack(1);
    [Option("Force Win: $5.00")] public void ForceWinFive() => SweepstakesController.Instance.RedeemHack(5);
    [Option("Force a blank card")] public void ForceBlank() => SweepstakesController.Instance.RedeemHack(0);
}

public sealed class RubblonHackBehavior : HackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Rubblon.Instance;
}
