using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>A visit to somebody's forest, over the level that has brought it. It may be left at any time.</summary>
public abstract class ForestVisit : FeatureScreen<RaidAttackWindowManager>
{
    const float TitleSeconds = 0.9f;

    readonly SceneObject place = new SceneObject("ForestPlace").Fill(), result = new("Result");
    readonly RaidAttackScreenTransition curtains = RaidAttackScreenTransition.View();
    readonly Image face = Avatars.Member(0, 120);
    readonly Label owner = Caption(size: 52, name: "Owner"), subtitle = Caption(size: 44, name: "Subtitle");
    readonly SceneObject invented = Icon("robot", 60).Object;
    bool isCounted;

    public override SceneType Kind => SceneType.RaidAttack;

    /// <summary>The player has them already.</summary>
    public int AcornsEarned { get; private set; }

    protected abstract string ActionIcon { get; }

    protected UserForestProfile opponent { get; private set; } = null!;
    private protected ZentivoForestContent forestContent { get; private set; } = null!;

    protected static RaidAttackManager Manager => RaidAttackManager.Instance!;

    protected virtual bool HasDigSpots => false;

    /// <summary>Below the opponent's name.</summary>
    protected string Subtitle { set => subtitle.Text = value; }

    protected override SceneObject Content() => place;

    /// <summary>What the player does there, in the lower part.</summary>
    protected abstract SceneObject Tools();

    /// <summary>The forest stands: adds what can be tapped in it.</summary>
    protected abstract void OnForestShown();

    protected override SceneObject View()
    {
        (owner.IsRich, owner.Wraps) = (false, false);
        var back = Disc("Back", "back", 58, 1.05f);
        back.Clicked = Leave;
        back.Object.Find("back")!.Get<Image>()!.Color = Palette.Ink;
        var plate = new SceneObject("Opponent") { Plate(0.8f), face.Object.At(70, 0, Anchors.Left), invented.At(-50, 0, Anchors.Right), owner.Object.At(40, 30), subtitle.Object.At(40, -32) };
        plate.Size = new(760, 148);
        var tools = Tools();
        return new SceneObject("Visit")
        {
            place,
            Stage.View("Tools",
                back.Object.At(106, -TopLine, Anchors.TopLeft),
                plate.At(80, -TopLine - 16, Anchors.Top),
                tools.Arrange(isWide => tools.At(0, isWide ? 140 : 190, Anchors.Bottom))),
            result.At(0, 0),
            curtains,
        }.Fill();
    }

    protected override void OnStarted()
    {
        curtains.Begin(ActionIcon, Heading);
        ShowUserForest(FirstOpponent());
        curtains.WithdrawCurtains(TitleSeconds, OnBegun);
    }

    protected abstract UserForestProfile FirstOpponent();

    /// <summary>The player sees the forest.</summary>
    protected virtual void OnBegun() { }

    protected void ShowUserForest(UserForestProfile forest)
    {
        opponent = forest;
        foreach (var old in place.Children.ToArray())
            old.Destroy();
        forestContent = new(Math.Clamp(forest.level, 1, ZentivoGameEcon.Instance.Forests.Count), forest.map!) { IsVisited = true, HasDigSpots = HasDigSpots };
        place.Add(ZentivoForestContent.View(forestContent));
        face.Sprite = Avatars.OfMember(forest.avatarId);
        owner.Text = forest.name;
        invented.Active = forest.IsDummyAccount;
        OnForestShown();
    }

    /// <summary>Behind closed curtains.</summary>
    protected void ChangeForest(UserForestProfile forest) => curtains.ExtendCurtains(() =>
    {
        ShowUserForest(forest);
        curtains.WithdrawCurtains(0);
    });

    /// <summary>How many of its kind chests have brought.</summary>
    private protected abstract ref int Due { get; }

    /// <summary>It won't come again.</summary>
    void Count()
    {
        if (!isCounted)
            Due = Math.Max(0, Due - 1);
        isCounted = true;
    }

    public override void Leave()
    {
        Count();
        ZentivoPlayer.Instance.SaveState();
        base.Leave();
    }

    /// <summary>They count for the level in play, like those of its chests.</summary>
    protected void Earn(int acorns)
    {
        Count();
        AcornsEarned += acorns;
        ZentivoPlayer.Instance.starsLevelBalance += acorns;
        LevelAcorns.HoldBack([new(ZentivoRewardType.Acorn, acorns)]);
        ZentivoPlayer.Instance.SaveState();
    }

    protected void ShowResult(string text, string? banner = null)
    {
        var card = Card(860, banner == null ? null : Game.Look.Heading(banner, 80), Icon("acorn", 200), Paragraph(text), Ok(Leave));
        result.Add(card);
    }

    /// <summary>Whom the player has visited, for analytics; the game's own have no number.</summary>
    protected Dictionary<string, object> Tracked(string key) => opponent.IsDummyAccount ? [] : new() { [key] = opponent.serverId };
}
