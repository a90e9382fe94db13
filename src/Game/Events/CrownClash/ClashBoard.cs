/*
 * Draws both sides' crowns, a bar of their shares and the prize, and keeps them up to date by
 * asking again. The owner supplies Crowns and Tiers as functions and calls View, which builds the
 * scene and adds this component to it; Refresh then calls both functions when enabled and in
 * OnFrame. The static methods serve the clash windows and events without a board.
 */
using static Game.Look;

namespace Game;

/// <summary>The two sides of a clash with their crowns, and the prize for which they play. It follows what they earn.</summary>
sealed class ClashBoard : Component
{
    const float BarWidth = 760, BarHeight = 56, LeastShare = 0.1f, SideWidth = 340;

    readonly Label own = Heading(size: 64, name: "OwnCrowns"), rival = Heading(size: 64, name: "RivalCrowns");
    readonly SceneObject bar = Bar("share", BarWidth, BarHeight);

    public required Func<(int Own, int Rival)> Crowns { get; init; }
    /// <summary>
    /// Needs at least one tier, with the smallest pool first: Refresh takes the last one for the
    /// highest, and PoolTier.Reached falls back on the first.
    /// </summary>
    public required Func<IReadOnlyList<PoolTier>> Tiers { get; init; }

    /// <summary>The prize can't grow any more.</summary>
    public bool IsSettled { get; init; }

    /// <summary>
    /// Public because the windows hand the objects of both prize labels to the collect button.
    /// </summary>
    public Label Coins { get; } = Heading(size: 60, name: "coins");
    public Label Golden { get; } = Heading(size: 60, name: "golden");

    /// <param name="hasPrize">Not for who has lost.</param>
    public SceneObject View(SceneObject ownSide, SceneObject rivalSide, bool hasPrize = true)
    {
        bar.Get<Shape>()!.Fill = Tone.Danger.Face;
        var view = InColumn(30,
            InRow(40, InColumn(8, ownSide, own), Icon("crown", 110), InColumn(8, rivalSide, rival)),
            bar,
            hasPrize ? Prize(Localization.Localize("prize_pool_upper", "PRIZE POOL"), Coins, Golden) : null,
            IsSettled ? null : Table());
        view.Add(this);
        return view;
    }

    public static SceneObject Prize(string title, Label coins, Label golden) =>
        InColumn(6, Paragraph(title), InRow(18, Icon(Currency.Coins.Icon, 80), coins, Icon(Currency.Golden.Icon, 80), golden));

    /// <param name="isOfGame">No people: a small robot says so.</param>
    public static SceneObject Side(Image picture, string name, bool isOfGame = false)
    {
        if (isOfGame)
            picture.Object.Add(Icon("robot", 66).Object.At(-14, 14, Anchors.BottomRight));
        // Rich text is turned off below, so that tags in a name show as plain letters.
        var title = Heading(name, 38, Palette.SoftInk, "name");
        (title.IsRich, title.Object.Size) = (false, new(SideWidth, 52));
        return InColumn(8, picture, title);
    }

    /// <summary>Both sides in one line, with their faces where there is room.</summary>
    public static SceneObject Row(LiveEvent clash, float width, float height, Func<float, Image> own, Func<float, Image> rival)
    {
        if (height < EventLook.LowestWithPictures)
            return EventLook.Bar(clash, width, height);
        // Each picture takes its size and a gap of 8 from the bar. If a height of 50 is enough for
        // pictures, they are 70 wide, and a width of 600 leaves the bar 600 - 2 * 78 = 444.
        var size = height * 1.4f;
        return InRow(8, own(size), EventLook.Bar(clash, width - 2 * (size + 8), height), rival(size));
    }

    /// <summary>"1.5K" from a thousand on.</summary>
    public static string Short(int crowns) => MetricSystem.Abbreviate(crowns, 3, true, false, 1000, false, false);

    protected override void OnEnabled() => Refresh();

    protected override void OnFrame() => Refresh();

    void Refresh()
    {
        var ((mine, other), tiers) = (Crowns(), Tiers());
        (own.Text, rival.Text) = (Short(mine), Short(other));
        // Both sides fill one pool: 300 and 250 make 550, which in the usual tiers of the player's
        // clash reaches 500 and shows "100+" and "25+". The plus goes at the highest tier or when
        // settled.
        var prize = PoolTier.Reached(tiers, mine + other);
        var more = IsSettled || prize == tiers[^1] ? "" : "+";
        (Coins.Text, Golden.Text) = (LocalNumbers.Show(prize.Coins) + more, LocalNumbers.Show(prize.Golden) + more);
        // Without crowns the bar is halved, which also avoids dividing by zero. Otherwise the
        // weaker side keeps a tenth: 20 against 480 is 0.04 but is drawn as 0.1.
        var share = mine + other == 0 ? 0.5f : Math.Clamp((float)mine / (mine + other), LeastShare, 1 - LeastShare);
        bar.Find("fill")!.Width = (BarWidth - 12) * share;
    }

    /// <summary>What larger pools hold.</summary>
    SceneObject Table()
    {
        // Leaves out the first tier, from which the prize starts. The rows are made once with the
        // view and don't follow Tiers later.
        var rows = Tiers().Skip(1).Select(tier => InColumn(0, Icon("crown", 44), Heading(Short(tier.Pool), 32), InRow(4, Icon(Currency.Coins.Icon, 32), Heading(LocalNumbers.Show(tier.Coins), 30)), InRow(4, Icon(Currency.Golden.Icon, 32), Heading(LocalNumbers.Show(tier.Golden), 30))));
        return new SceneObject("Table") { Field(), new Row { Spacing = 34, Padding = new(36, 18) }, InRow(34, [.. rows]) };
    }
}
