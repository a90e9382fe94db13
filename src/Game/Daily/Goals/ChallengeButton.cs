using static Game.Look;

namespace Game;

/// <summary>In a level: sparkles when a goal moves on, shakes at the first that is full, and leads to them.</summary>
public sealed class ChallengeButton : MyButton
{
    static ChallengeButton? latest;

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
        ChallengeController.Open();
    }

    /// <summary>Tells something and stirs, so that the player sees whose word it is.</summary>
    public void Say(string text) => Notices.InTurn(this, () =>
    {
        GameplayMessage.instance?.ShowMessage(text, isNotice: true);
        Stir();
    });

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
