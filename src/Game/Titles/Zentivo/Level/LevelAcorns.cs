using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>Lets an acorn hop out of each place where a letter comes, into the counter of the level's acorns.</summary>
sealed class LevelAcorns(AnswerBoard board) : Component
{
    public const float WideRowHeight = 176;
    const float RowHeight = 104, AcornSize = 64, FlightSeconds = 0.5f, Apart = 0.08f, Bow = -0.3f;

    /// <summary>Out of a chest that is still to be opened before the player's eyes.</summary>
    static int heldBack;

    readonly HashSet<Cell> counted = [];
    SceneObject counter = null!;
    int landed;
    double lastStart;

    /// <summary>What the level has brought so far, without what is still in the air.</summary>
    int Shown => landed + Extra;

    /// <summary>What came on top of the letters', as far as the player has seen it.</summary>
    public static int Extra => Math.Max(0, ZentivoPlayer.Instance.starsLevelBalance - heldBack);

    public static int All => Scenes.Find<LevelAcorns>() is { } level ? level.Shown : Extra;

    public static void HoldBack(IEnumerable<ZentivoRewardData> rewards) => heldBack += (int)rewards.Where(reward => reward.rewardType == ZentivoRewardType.Acorn).Sum(reward => reward.amount);

    public static void Release(int acorns) => heldBack = Math.Max(0, heldBack - acorns);

    public static void ReleaseAll() => heldBack = 0;

    public static void AddTo(BoardScreen screen)
    {
        var acorns = new LevelAcorns(screen.Board);
        acorns.counter = CounterView.Of("acorn", () => acorns.Shown, () => Popups.Open(new ZentivoAcornInfoPopup())).Named("Acorns");
        var row = InRow(60, acorns.counter, ZentivoShieldStatView.View());
        row.Add(acorns);
        // What the goals say in a wide window stands between the bar and the row.
        screen.AddRow(row, Anchors.Top, 0, RowHeight, WideRowHeight);
    }

    protected override void OnStarted() => heldBack = 0;

    protected override void OnFrame()
    {
        foreach (var row in board.getLines)
            foreach (var cell in row.cells)
                if (cell.isShown && counted.Add(cell))
                    Count(cell);
    }

    void Count(Cell cell)
    {
        // Letters of an earlier visit have been counted there.
        if (!LevelFlow.IsBusy)
        {
            landed++;
            return;
        }
        lastStart = Math.Max(Clock.Now, lastStart + Apart);
        After((float)(lastStart - Clock.Now), () => Hop(cell));
    }

    void Hop(Cell cell)
    {
        var acorn = Icon("acorn", AcornSize).Object;
        counter.Scene!.Add(new SceneObject("Acorn on its way") { new Canvas { Order = Depth.Flights }, acorn }.Fill());
        acorn.ScreenPosition = cell.Object.ScreenPosition;
        acorn.FlyTo(counter.Get<Counter>()!.icon, FlightSeconds, Bow).Ease(Ease.InOutQuad).Then(() =>
        {
            acorn.Parent!.Destroy();
            landed++;
            AudioController.Sounds?.PlayGameSpecificSound("ZentivoAcorn", randomIndex: true);
        });
    }
}
