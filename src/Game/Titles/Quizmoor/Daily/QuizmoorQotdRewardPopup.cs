/*
 * Presents a reward that QuestionOfTheDayMode has already paid. View holds the amount back, and
 * Collect lets it fly to its currency. When it has landed, IsBonus decides: after the bonus
 * question the player goes home, after the first one OfferBonus refills the same card with the way
 * to the second.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>What the right answer has brought, which is paid already; after the first one, the way to the bonus question.</summary>
public sealed class QuizmoorQotdRewardPopup : QuizPopup
{
    const float Width = 880, TextWidth = 760;

    public required QuizmoorReward Reward;
    public bool IsBonus;

    readonly SceneObject content = InColumn(34);
    PushButton collect = null!;

    public static QuizmoorQotdRewardPopup Example() => new() { Reward = new(Currency.Coins, 40) };

    protected override SceneObject View()
    {
        // This pays nothing: the sum was paid when the answer was given, and here it is only kept
        // back for the flight in Collect.
        Reward.Currency.HoldBack(Reward.Amount, this);
        content.Add(Heading(Localization.Localize("qotd_great_job", "Great job!\nHere’s your prize!"), 68));
        // A question without a fact gets no paragraph, not an empty one.
        if (QuizmoorGameController.instance?.currentGame?.currentGameplayState.question.factoid is { } known)
        {
            var fact = Paragraph(known, 42, name: "Fact");
            fact.Object.Width = TextWidth;
            content.Add(fact);
        }
        content.Add(InRow(20, Icon(Reward.Currency.Icon, 140), Heading(LocalNumbers.Show(Reward.Amount), 120, name: "amount")));
        content.Add(collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect, 560));
        return Card(Width, content);
    }

    void Collect()
    {
        // A second tap during the flight would otherwise start another one.
        collect.Interactable = false;
        Reward.Currency.Fly(from: content, amount: Reward.Amount, then: () =>
        {
            if (IsBonus)
                QuestionOfTheDayMode.GoHome(this);
            else
                OfferBonus();
        });
    }

    void OfferBonus()
    {
        // The loop runs over a copy, since destroying a part may change the list of children.
        foreach (var part in content.Children.ToArray())
            part.Destroy();
        content.Add(Shining(QuizmoorEcon.Current.qotdBonusReward.Currency.Icon, 220));
        content.Add(Heading(Localization.Localize("qotd_bonus_offer", "Answer a Bonus Question\nfor another reward!"), 60));
        content.Add(Push("BonusQuestion", Localization.Localize("bonus_question_upper", "BONUS QUESTION"), Tone.Action, AskBonus, 700));
    }

    void AskBonus()
    {
        // A second tap while the popup closes must not start yet another question.
        if (IsClosing)
            return;
        Close();
        QuizmoorGameController.instance!.StartNextQuestion();
    }

    /// <summary>Paid is paid: who leaves now has the day's reward.</summary>
    protected internal override void OnBackKey() => QuestionOfTheDayMode.GoHome(this);
}
