namespace Game.Tests;

public sealed class CounterTests : TitleWorld
{
    public CounterTests()
    {
        App.Player.SetCredits(500);
        Frame();
    }

    static CurrencyStatView Place(CurrencyStatViewInstantiator.CurrencyType currency = CurrencyStatViewInstantiator.CurrencyType.coins)
    {
        var place = new CurrencyStatViewInstantiator { currencyType = currency };
        Scenes.Active!.Add(new SceneObject("place") { place });
        Frame();
        return place.StatView!;
    }

    static string Shown(CurrencyStatView counter) => counter.text!.coinText.Text;

    [Fact]
    public void Changes_in_quick_succession_each_count_and_punch_once()
    {
        var (counter, restedAfter) = (Place(), 0.0);
        var start = Clock.Now;
        counter.OnAnimateComplete = () => restedAfter = Clock.Now - start;
        for (var i = 0; i < 3; i++)
        {
            CurrencyController.CreditBalance(1000, "Extra Words", animated: true);
            Frame();
        }
        Assert.NotEqual("3,500", Shown(counter));
        Frame(90);
        Assert.Equal("3,500", Shown(counter));
        Assert.InRange(restedAfter, 3 * 0.35, 3 * 0.35 + 0.1);
    }

    [Fact]
    public void A_change_without_animation_shows_at_once()
    {
        var counter = Place();
        CurrencyController.CreditBalance(60, "Rate Bonus", animated: false);
        Assert.Equal("560", Shown(counter));
    }

    [Fact]
    public void The_last_coin_spent_leaves_zero()
    {
        var counter = Place();
        Assert.True(CurrencyController.DebitBalance(500, "Hint", null, animated: true));
        Frame(60);
        Assert.Equal("0", Shown(counter));
    }

    [Fact]
    public void Counters_of_a_left_scene_fall_silent_and_new_ones_follow()
    {
        var old = Place();
        Scenes.Load("next");
        Frame();
        var counter = Place();
        CurrencyController.CreditBalance(20, "Extra Words", animated: true);
        Frame(60);
        Assert.Equal(("500", "520"), (Shown(old), Shown(counter)));
    }

    [Fact]
    public void A_counter_that_was_hidden_still_follows_its_currency()
    {
        var counter = Place(CurrencyStatViewInstantiator.CurrencyType.gems);
        counter.Object.Active = false;
        App.Player.AddGems(1);
        counter.Object.Active = true;
        Assert.Equal("15", Shown(counter));
        App.Player.AddGems(5);
        CurrencyController.HandleBalanceChanged(CurrencyType.gems);
        Frame(60);
        Assert.Equal("20", Shown(counter));
    }

    [Fact]
    public void A_target_stands_in_for_the_balance_until_the_counter_rests()
    {
        var counter = Place();
        App.Player.SetCredits(560);
        counter.SetTargetBalance(530);
        counter.UpdateBalance(instantly: false);
        Frame(60);
        Assert.Equal("530", Shown(counter));
        counter.UpdateBalance(instantly: true);
        Assert.Equal("560", Shown(counter));
    }

    [Fact]
    public void Large_numbers_are_counted_to_the_last_digit()
    {
        var counter = Place();
        counter.text!.Tween(0, 123_456_789, 1);
        Frame(70);
        Assert.Equal("123,456,789", Shown(counter));
    }

    [Fact]
    public void Coins_that_land_together_are_summed_up_for_three_seconds()
    {
        var added = Templates.Find("Prefabs/StatViews/PlayerCoinAddedBalance")!.For<PlayerCoinAddedBalance>().Create();
        Scenes.Active!.Add(added.Object);
        Frame();
        added.Add(10);
        Frame(60);
        added.Add(15);
        Frame(170);
        Assert.Equal(("+25", 1), (added.text.Text, added.canvasGroup.Alpha));
        Frame(60);
        Assert.Equal(0, added.canvasGroup.Alpha);
        added.Add(7);
        Assert.Equal("+7", added.text.Text);
    }
}
