using static Game.Look;

namespace Game;

/// <summary>In a level: sparkles when a goal moves on, shakes at the first that is full, and leads to them.</summary>
public sealed class ChallengeButton : MyButton
{
    const float NoticeSeconds = 5, PopSeconds = 0.25f, WidestText = 480;

    static ChallengeButton? latest;

    ChallengeController goals = null!;
    SceneObject news = null!;
    SceneObject? notice;
    bool hasShaken;

    public static ChallengeButton? Instance => latest.OrNone();

    public static SceneObject View(ChallengeController goals)
    {
        var disc = Disc<ChallengeButton>("Goals", "clipboard");
        disc.goals = goals;
        disc.Object.Add(disc.news = NewsMark(50));
        return disc.Object;
    }

    protected override void OnCreated() => latest = this;

    protected override void OnEnabled()
    {
        goals.Progressed += Show;
        news.Active = goals.HasReward;
    }

    protected override void OnDisabled() => goals.Progressed -= Show;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        notice?.Destroy();
        notice = null;
        ChallengeController.Open();
    }

    /// <summary>Tells something beside the button, between the board and the wheel where no letter is. Fingers go through it.</summary>
    public void Say(string icon, string text)
    {
        notice?.Destroy();
        var label = Heading(text, 38, name: "text");
        label.Object.Width = MathF.Min(label.PreferredWidth, WidestText);
        var face = CardFace(36);
        face.Touchable = false;
        var bubble = notice = new SceneObject("GoalNotice") { face, new Row { Padding = new(30, 10), Spacing = 16, Align = Align.Center }, Icon(icon, 60), label };
        bubble.Pivot = new(1, 0.5f);
        Object.Add(bubble.At(-14, 0, Anchors.Left));
        bubble.Scale = Vector2.Zero;
        bubble.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
        bubble.ScaleTo(0, PopSeconds).Ease(Ease.InQuad).After(NoticeSeconds).Then(bubble.Destroy);
    }

    void Show(ChallengeType type, bool isFull)
    {
        news.Active = goals.HasReward;
        if (isFull && !hasShaken)
            Object.ShakeRotation(16, 0.7f);
        else
            ParticleEffects.StarBurst.PlayOn(Object);
        hasShaken |= isFull;
    }
}
