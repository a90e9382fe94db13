/*
 * Celebrates a rank that ProcessCategoryRank has already raised and paid for. PopupAfterAnswer
 * opens it only when Risen is above 0, and opens the next popup once it closes. The card starts
 * with the old rank, fades to the new one, and closes after the coins have flown.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>A new rank in a sub-category. Its coins are paid already.</summary>
public sealed class QuizmoorCategoryRankPopup : QuizPopup
{
    const float Width = 860, FadeSeconds = 0.4f;

    public required QuizmoorCategoryRankProgress Progress;

    readonly Label rank = Heading(size: 120, name: "rank");
    PushButton collect = null!;

    public static QuizmoorCategoryRankPopup Example() => new() { Progress = new("Animals", 0.9f, 1, Risen: 2) };

    /// <summary>
    /// Risen is the new rank, and the step just finished lies one below it: rank 2 is paid from
    /// Ranks[1]. Risen must therefore be at least 1.
    /// </summary>
    int Reward => QuizmoorEcon.Ranks[Progress.Risen - 1].Reward;

    protected override SceneObject View()
    {
        Currency.Coins.HoldBack(Reward, this);
        rank.Text = $"{Progress.Risen - 1}";
        var star = new SceneObject("star") { Icon("star", 300), rank.Object.At(0, -8) };
        star.Size = new(300);
        // Highest equals the length of Ranks, so at the top rank Ranks[Risen] would be out of
        // range; congratulations stand there instead of a goal.
        var next = Progress.Risen < QuizmoorCategoryRankController.Highest
            ? string.Format(Localization.Localize("next_rank_in_#", "Next Increase In:\n{0} Correct Answers"), QuizmoorEcon.Ranks[Progress.Risen].Goal) : Localization.Localize("congratulations", "Congratulations!");
        return Card(Width, Heading(Progress.categoryName, 78), InRow(30, star, Icon(SubCategory.IconOf(Progress.categoryName), 200)), Paragraph(next, 48),
            InRow(16, Icon("coin", 100), Heading($"{Reward}", 84, name: "amount")), collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect, 560));
    }

    /// <summary>From the old rank to the new one.</summary>
    protected override void OnStarted() => rank.FadeTo(0, FadeSeconds).After(FadeSeconds).Then(() =>
    {
        rank.Text = $"{Progress.Risen}";
        rank.FadeTo(1, FadeSeconds);
        rank.Object.PunchScale(0.4f, 2 * FadeSeconds, vibrato: 1);
    });

    void Collect()
    {
        // Locked before the coins fly, so that a second tap can't start another flight while the
        // popup waits to close.
        collect.Interactable = false;
        Currency.Coins.Fly(from: rank, amount: Reward, then: Close);
    }
}
