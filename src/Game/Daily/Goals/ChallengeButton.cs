using static Game.Look;

namespace Game;

/// <summary>In a level: sparkles when a goal moves on, shakes at the first that is full, and leads to them.</summary>
public sealed class ChallengeButton : MyButton
{
    const float TextSize = 34, Gap = 14, MenuWidth = 146, FadeSeconds = 0.3f, SaidSeconds = 2.6f;

    static ChallengeButton? latest;

    SceneObject? said;

    ChallengeController goals = null!;
    SceneObject news = null!;
    bool hasShaken;

    public static ChallengeButton? Instance => latest.OrNone();

    public static SceneObject View(ChallengeController goals)
    {
        var disc = Disc<ChallengeButton>("Goals", "clipboard");
        disc.goals = goals;
        disc.Object.Add(disc.news = NewsMark(50));
        return disc.Object;
    }

    protected override void OnCreated()
    {
        latest = this;
        NotificationCenter.DefaultCenter.AddObserver(this, TextPreview.ON_DRAG_BEGIN);
    }

    protected override void OnEnabled()
    {
        goals.Progressed += Show;
        news.Active = goals.HasReward;
    }

    protected override void OnDisabled() => goals.Progressed -= Show;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        ChallengeController.Open();
    }

    /// <summary>Tells something beside itself, where it covers nothing that is played with, and stirs.</summary>
    public void Say(string text) => Notices.InTurn(this, () =>
    {
        said?.Destroy();
        var pill = said = Pill(text, TextSize, 0.86f, "said").Object;
        pill.Arrange(isWide =>
        {
            // In the wide bar it begins below the menu, which has no number there as the other neighbours have.
            _ = isWide ? pill.At(-MenuWidth, Gap, Anchors.BottomLeft) : pill.At(-Gap, 0, Anchors.Left);
            pill.Pivot = isWide ? new(0, 1) : new(1, 0.5f);
            pill.Scale = new(isWide ? 0.85f : 1);
        });
        var group = new OpacityGroup { Alpha = 0, BlocksTouches = false };
        pill.Add(group);
        pill.Add(new LayoutItem { Ignored = true });
        pill.Add(new Canvas { Order = Depth.ToolTips });
        Object.Add(pill);
        new Sequence().Append(group.FadeTo(1, FadeSeconds)).Wait(SaidSeconds).Append(group.FadeTo(0, FadeSeconds)).On(group).Then(pill.Destroy);
        Stir();
    });

    /// <summary>Something else is to be read.</summary>
    public void Hush() => said?.Destroy();

    /// <summary>The word's praise comes to the same place.</summary>
    void OnDragBegin() => Hush();

    void Stir() => Object.ShakeRotation(16, 0.7f);

    void Show(ChallengeType type, bool isFull)
    {
        news.Active = goals.HasReward;
        if (isFull && !hasShaken)
            Stir();
        else
            ParticleEffects.StarBurst.PlayOn(Object);
        hasShaken |= isFull;
    }
}
