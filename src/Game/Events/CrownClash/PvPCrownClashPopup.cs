using static Game.Look;

namespace Game;

/// <summary>The player and the rival side by side, with what is in the pool. When the time is up it shows who has it.</summary>
public sealed class PvPCrownClashPopup : Popup
{
    const float Width = 960, BarWidth = 760, BarHeight = 56, LeastShare = 0.1f, SideWidth = 340;

    public required PvpCrownClashEvent Clash;

    SceneObject bar = null!, table = null!;
    Label own = null!, rival = null!, coins = null!, golden = null!;

    public static PvPCrownClashPopup Example() => new() { Clash = new() };

    protected override SceneObject View()
    {
        bar = Bar("share", BarWidth, BarHeight);
        bar.Get<Shape>()!.Fill = Tone.Danger.Face;
        var sides = InRow(40,
            Side(SocialManager.ProfileName, SocialManager.AvatarID, own = Heading(size: 64, name: "OwnCrowns")),
            Icon("crown", 110),
            Side(Clash.RivalName, Clash.RivalAvatar, rival = Heading(size: 64, name: "RivalCrowns"), isOfGame: true));
        var pool = InColumn(6, Paragraph(Localization.Localize("prize_pool_upper", "PRIZE POOL")),
            InRow(18, Icon(Currency.Coins.Icon, 80), coins = Heading(size: 60, name: "coins"), Icon(Currency.Golden.Icon, 80), golden = Heading(size: 60, name: "golden")));
        var isLost = Clash.IsSettled && !Clash.HasWon;
        return Card(Width,
            Heading(Clash.Title, 78),
            Clash.IsSettled || Clash.Run is not { } run ? null : Countdown.View(() => run.timeEnd, ShowResult, 40),
            Clash.IsSettled ? Heading(isLost ? Localization.Localize("you_lost", "You Lost.") : Localization.Localize("you_won_excl_upper", "YOU WON!"), 70, name: "result")
                : Paragraph(NetworkConnectivityPinger.Connected ? Clash.Explanation : Localization.Localize("internet_required_updates", "Internet required for updates!")),
            sides, bar,
            isLost ? null : pool,
            Clash.IsSettled ? null : table = Table(),
            Button(isLost),
            Clash.IsSettled ? null : Closer(Close));
    }

    protected override void OnCreated()
    {
        Refresh();
        if (Clash.HasWon)
            ParticleEffects.Confetti.PlayOn(Object, new(0, -Screen.Points.Y / 2));
    }

    protected override void OnFrame() => Refresh();

    /// <summary>A result isn't passed over.</summary>
    public override bool HearsBackKey => !Clash.IsSettled;

    /// <param name="isOfGame">No person: a small robot says so.</param>
    static SceneObject Side(string name, int avatar, Label crowns, bool isOfGame = false)
    {
        var picture = Avatars.Member(avatar, 190);
        if (isOfGame)
            picture.Object.Add(Icon("robot", 66).Object.At(-14, 14, Anchors.BottomRight));
        var title = Heading(name, 38, Palette.SoftInk, "name");
        title.Object.Size = new(SideWidth, 52);
        return InColumn(8, picture, title, crowns);
    }

    PushButton Button(bool isLost) =>
        isLost ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, () =>
        {
            Clash.AcceptDefeat();
            Close();
        })
        : Clash.IsSettled ? Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect)
        : SceneDictator.IsInGameScene() ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close)
        : Push("PlayEvent", string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Player.level), Tone.Action, Play);

    /// <summary>What larger pools hold.</summary>
    SceneObject Table()
    {
        var rows = Clash.Tiers.Skip(1).Select(tier => InColumn(0, Icon("crown", 44), Heading($"{tier.Pool}", 32), InRow(4, Icon(Currency.Coins.Icon, 32), Heading($"{tier.Coins}", 30)), InRow(4, Icon(Currency.Golden.Icon, 32), Heading($"{tier.Golden}", 30))));
        return new SceneObject("Table") { Field(), new Row { Spacing = 34, Padding = new(36, 18) }, InRow(34, [.. rows]) };
    }

    void Refresh()
    {
        var (mine, other, prize) = (Clash.Done, Clash.RivalCrowns, Clash.Prize);
        (own.Text, rival.Text) = (PvpCrownClashEvent.Short(mine), PvpCrownClashEvent.Short(other));
        var more = Clash.IsSettled || prize == Clash.Tiers[^1] ? "" : "+";
        (coins.Text, golden.Text) = ($"{prize.Coins}{more}", $"{prize.Golden}{more}");
        var share = mine + other == 0 ? 0.5f : Math.Clamp((float)mine / (mine + other), LeastShare, 1 - LeastShare);
        bar.Find("fill")!.Width = (BarWidth - 12) * share;
    }

    void ShowResult()
    {
        Popups.OpenNext(new PvPCrownClashPopup { Clash = Clash });
        Close();
    }

    void Play()
    {
        Closed = null;
        Close();
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    void Collect()
    {
        var prize = Clash.Prize;
        if (!Clash.Collect())
            return;
        Object.Find("card/Collect")!.Get<PushButton>()!.Interactable = false;
        Currency.Golden.Fly(from: golden.Object, amount: prize.Golden);
        Currency.Coins.Fly(from: coins.Object, amount: prize.Coins, then: Close);
    }
}
