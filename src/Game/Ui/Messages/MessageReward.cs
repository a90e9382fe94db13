using static Game.Look;

namespace Game;

/// <summary>What a message hands over: shown on it, and flown into its counter when it is taken.</summary>
sealed class MessageReward(decimal amount, Currency currency) : Component
{
    readonly Image icon = Icon(currency.Icon, 92);

    /// <summary>Until it is taken.</summary>
    public bool IsPromised { get; private set; } = true;

    public SceneObject View() => new("reward")
    {
        this,
        Field(),
        new Row { Spacing = 18, Padding = new(48, 22) },
        icon,
        Heading("+" + LocalNumbers.Show(amount), 72, Palette.DeepAccent, "count"),
    };

    public void Collect(Action done)
    {
        IsPromised = false;
        currency.Fly(icon.Object, amount, done);
    }

    protected override void OnCreated() => currency.HoldBack(amount, until: this);
}
