using static Game.Look;

namespace Game;

/// <summary>The amount of a currency that a message hands over: shown on it, and flown into its counter when it is taken.</summary>
public sealed class MessageReward : Component
{
    public const string Coins = "credits";

    public Image icon = null!;
    public Label count = null!;

    Currency? currency;
    decimal amount;

    public bool IsPromised => currency != null;

    public static SceneObject View(MessageReward reward) => new("reward")
    {
        reward,
        Field(),
        new Row { Spacing = 18, Padding = new(48, 22) },
        (reward.icon = Icon("coin", 92)),
        (reward.count = Heading(size: 72, color: Palette.DeepOrange, name: "count")),
    };

    /// <summary>The player owns it already. Nothing for an amount of 0 or less, or of a currency that nobody knows.</summary>
    public void Promise(decimal amount, string type)
    {
        (this.amount, currency) = (amount, amount > 0 ? Currency.Named(type) : null);
        Object.Active = IsPromised;
        if (currency == null)
            return;
        currency.HoldBack(amount, until: this);
        icon.Sprite = Resources.Sprite("icons/" + currency.Icon);
        count.Text = "+" + amount.ToString(App.getGameEcon.numberFormatInt);
    }

    /// <summary>Once.</summary>
    public void Collect(Action done)
    {
        var flying = currency;
        currency = null;
        flying?.Fly(icon.Object, amount, done);
    }
}
