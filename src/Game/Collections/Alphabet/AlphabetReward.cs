/*
 * Builds the view of what the running collection pays: a feature's prize when Prize is set,
 * otherwise a coin icon beside an amount that can count up. Only the coin case hands a component
 * back through the out parameter, so a caller with a non-null reward can use Raise on it. Raise
 * changes the number on screen and pays nothing.
 */
using static Game.Look;

namespace Game;

/// <summary>What the present collection brings: coins, or what a feature gives in their place.</summary>
sealed class AlphabetReward : Component
{
    const float CountSeconds = 0.25f, TextWidth = 420;

    readonly TweenCoinsText text = new() { disableAfterTween = false };
    decimal shown;

    public static SceneObject View(float height) => View(height, out _);

    /// <param name="reward">Null where it isn't coins.</param>
    public static SceneObject View(float height, out AlphabetReward? reward)
    {
        reward = null;
        if (Alphabet2Manager.Prize is { } prize)
        {
            if (Alphabet2Manager.Instance!.IsComplete)
                return prize.View(height * 1.6f);
            var text = Paragraph(prize.Text, 42);
            text.Object.Width = TextWidth;
            return InRow(30, prize.View(height * 1.6f), text).Named("prize");
        }
        reward = new() { shown = Alphabet2Manager.Instance!.Reward };
        var amount = Heading(size: height * 0.8f, name: "amount");
        (amount.Size, amount.Wraps) = (height * 0.8f, false);
        reward.text.coinText = amount;
        var view = new SceneObject("reward") { reward, reward.text, new Row { Spacing = 18, Align = Align.Center }, Icon("coin", height), amount };
        reward.text.Set(reward.shown);
        return view;
    }

    /// <summary>
    /// The sum is stored before the count starts, so calls add up: 1000 raised by 60 counts to
    /// 1060, and a further 60 during that count aims at 1120.
    /// </summary>
    public void Raise(decimal by)
    {
        text.CountUp(shown += by, CountSeconds);
        Object.PunchScale(0.2f, 0.35f, vibrato: 4);
    }
}
