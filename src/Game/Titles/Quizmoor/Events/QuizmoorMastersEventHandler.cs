/*
 * Marks an offer from time to time and counts the quizzes won in marked categories as tokens.
 * Register marks the offer, OnCategorySelected remembers whether it was taken and sets the level
 * for the next one, and OnCategoryComplete adds the token. Tokens and the next level live in
 * Progress, while the marked and the played category are held only in fields.
 */
using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>Now and then one of the offers belongs to the masters: a quiz won there is a token, and enough of them bring the prize, again and again.</summary>
public sealed class QuizmoorMastersEventHandler : QuizEvent
{
    public const string EventType = "QuizmoorMasters";
    const string Tokens = "tokens", NextLevel = "next";
    const int UsualGoal = 15, UsualGems = 150, UsualLeast = 2, UsualMost = 4;

    /// <summary>The one that is marked; then the one that is played.</summary>
    string marked = "", played = "";

    public override string Type => EventType;
    public override string Icon => "crown";
    public override SKColor Color => Palette.Hex("#2C9AB8");
    public override string Title => Localization.Localize("quizmoor_masters_upper", "ORLINDE MASTERS");
    public override string TrackedAs => "Quizmoor Masters Event";
    protected override string RewardSource => "Quizmoor Masters";
    public override string Explanation => string.Format(Localization.Localize("masters_explanation", "Win quizzes in the categories with a crown. {0} of them bring the prize!"), Goal);

    public override int Done => Progress[Tokens];
    public override int Goal => Math.Max(1, Economy.getInt("tk_req", UsualGoal));

    public override EventReward Reward => QuizmoorReward.Read(Economy.getDictionary("rew"), Currency.Gems, new(Currency.Gems, UsualGems)).ForEvent;

    protected override void Begin() => Progress[NextLevel] = Level;

    public override void Register(List<QuizmoorCategorySelectionInfo> offers)
    {
        // No offer is marked before the stored level, nor while a prize waits to be collected.
        if (Level < Progress[NextLevel] || IsReady)
            return;
        // A category that is already marked keeps its mark if it is offered again; otherwise one
        // is drawn, so the list must not be empty.
        var offer = offers.Find(one => one.categoryName == marked) ?? offers[Random.Shared.Next(offers.Count)];
        marked = offer.categoryName;
        offer.associatedEvents.Add(this);
    }

    /// <summary>One that is passed over is lost.</summary>
    public override void OnCategorySelected(QuizmoorCategorySelectionInfo choice)
    {
        // Set for each choice, so an unmarked choice also clears what was played before.
        played = choice.associatedEvents.Contains(this) ? choice.categoryName : "";
        if (marked == "")
            return;
        marked = "";
        // The wait starts whether the marked offer was taken or not.
        Progress[NextLevel] = LevelIn(Economy.getInt("min_int", UsualLeast), Economy.getInt("max_int", UsualMost));
    }

    public override void OnCategoryComplete(string category)
    {
        if (category != played)
            return;
        // Cleared before counting, so one choice brings one token at most.
        played = "";
        Progress[Tokens]++;
        Succeed();
    }

    /// <summary>
    /// Tokens beyond the goal aren't carried over, and the next offer can be marked at the current
    /// level.
    /// </summary>
    protected override void OnCollected() => (Progress[Tokens], Progress[NextLevel]) = (0, Level);

    public override void Win() => Progress[Tokens] = Goal;
}
