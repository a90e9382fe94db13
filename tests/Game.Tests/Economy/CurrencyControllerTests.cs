/*
 * Checks the static CurrencyController: debits, credits, and who is told about them. The
 * constructor gives the player 100 credits and puts an Observer in the scene, which records the
 * "animate" flag of each counter notification. Listeners added per currency are a second channel,
 * checked beside the first.
 */
namespace Game.Tests;

public sealed class CurrencyControllerTests : TitleWorld
{
    /// <summary>Writes down what counters are told.</summary>
    sealed class Observer : Component
    {
        public readonly List<bool> Told = [];

        /// <summary>
        /// The observer is registered by method name, so the method must be called exactly like the
        /// notification.
        /// </summary>
        protected override void OnCreated() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(CoinsStatViewUpdate));
        void CoinsStatViewUpdate(Notification notification) => Told.Add((bool)notification.data!["animate"]!);
    }

    readonly Observer observer = new();

    public CurrencyControllerTests()
    {
        Scenes.Active!.Add(new SceneObject { observer });
        App.Player.SetCredits(100);
    }

    [Theory]
    [InlineData(100, true, 0)]
    [InlineData(101, false, 100)]
    public void Only_what_is_there_can_be_spent(int price, bool succeeds, int left)
    {
        Assert.Equal(succeeds, CurrencyController.DebitBalance(price, "Hint", null, animated: true));
        Assert.Equal(left, CurrencyController.GetBalance());
        // A refused debit must not notify at all.
        Assert.Equal(succeeds ? [true] : [], observer.Told);
    }

    [Fact]
    public void Listeners_hear_of_their_currency_until_they_leave()
    {
        var heard = new List<string>();
        Action coins = () => heard.Add("coins"), gems = () => heard.Add("gems");
        CurrencyController.AddCurrencyListener(coins, CurrencyType.credits);
        CurrencyController.AddCurrencyListener(gems, CurrencyType.gems);
        // Removing a listener from a currency it wasn't added to must leave its credits
        // registration alone.
        CurrencyController.RemoveCurrencyListener(coins, CurrencyType.goldenCurrency);
        CurrencyController.HandleBalanceChanged(CurrencyType.gems);
        CurrencyController.CreditBalance(1, "Extra Words", animated: false);
        CurrencyController.RemoveCurrencyListener(coins, CurrencyType.credits);
        CurrencyController.RemoveCurrencyListener(gems, CurrencyType.gems);
        CurrencyController.HandleBalanceChanged(CurrencyType.credits);
        Assert.Equal(["gems", "coins"], heard);
        // Two HandleBalanceChanged calls and one unanimated credit make three notifications, even
        // for the change after both listeners left.
        Assert.Equal([false, false, false], observer.Told);
    }
}
