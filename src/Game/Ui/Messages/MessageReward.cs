using static Game.Look;

namespace Game;

/// <summary>The amount of a currency that a message hands over: shown on it, and flown into its counter when it is taken.</summary>
public sealed class MessageReward : Component
{
    public const string Coins = "credits", Gems = "gems", PetFood = "pets_food", PetPotions = "pets_potions";

    const float CountSeconds = 0.5f, PauseAfter = 0.25f;
    static readonly Vector2 AboveButton = new(0, 1.2f);

    static readonly Dictionary<string, string> icons = new() { [Coins] = "coin", [Gems] = "gem", [PetFood] = "pet-food", [PetPotions] = "potion" };

    public Image icon = null!;
    public Label count = null!;

    decimal amount = -1;
    string type = "";

    public bool IsPromised => amount > 0;

    public static SceneObject View(MessageReward reward) => new("reward")
    {
        reward,
        Field(),
        new Row { Spacing = 18, Padding = new(48, 22) },
        (reward.icon = Icon("coin", 92)),
        (reward.count = Heading(size: 72, color: Palette.DeepOrange, name: "count")),
    };

    /// <summary>Nothing for an amount of 0 or less, or of a currency that nobody knows.</summary>
    public void Promise(decimal amount, string type)
    {
        (this.amount, this.type) = (icons.ContainsKey(type) ? amount : -1, type);
        Object.Active = IsPromised;
        if (!IsPromised)
            return;
        icon.Sprite = Resources.Sprite("icons/" + icons[type]);
        count.Text = "+" + amount.ToString(App.getGameEcon.numberFormatInt);
    }

    public void Collect(SceneObject from, Action done)
    {
        var player = App.Player;
        var gain = amount;
        amount = -1;
        switch (type)
        {
            case Coins:
                var coins = FlyIn<GridCoinCollectAnimationInstantiator>();
                coins.OnCompleteCallback = done;
                coins.SetCoinStartPosition(from.WorldPosition + AboveButton);
                coins.Play(player.credits, player.credits + gain, CountSeconds, PauseAfter);
                break;
            case Gems:
                Play<GemsCollectAnimationInstantiator>(player.gems, gain, done);
                break;
            case PetFood:
                Play<PetFoodAnimationInstantiator>(player.food, gain, done);
                break;
            case PetPotions:
                Play<PetPotionAnimationInstantiator>(player.potions, gain, done);
                break;
        }
    }

    void Play<T>(int balance, decimal gain, Action done) where T : CurrencyCollectAnimationInstantiator, new()
    {
        var flyIn = FlyIn<T>();
        if (flyIn.StatView == null)
        {
            // The player doesn't know this currency yet.
            done();
            return;
        }
        flyIn.OnCompleteCallback = done;
        flyIn.GetParticles?.Object.WorldPosition = icon.Object.WorldPosition;
        flyIn.Play(balance, balance + gain, CountSeconds, PauseAfter);
    }

    /// <summary>Its counter comes with it.</summary>
    T FlyIn<T>() where T : Component, new()
    {
        var flyIn = new T();
        Object.GetAbove<Message>()!.Object.Add(new SceneObject(typeof(T).Name) { flyIn });
        return flyIn;
    }
}
