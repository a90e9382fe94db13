/*
 * Checks that a DefaultHandler comes into being when Instance is first read, outlives a change of
 * scene and pays rewards by currency name. Cashier counts its awakenings, so a handler that
 * started twice would show.
 */
namespace Game.Tests;

public sealed class HandlerTests : TitleWorld
{
    sealed class Cashier : DefaultHandler<Cashier>
    {
        public int Awoken;
        protected override void AwakeLogic() => Awoken++;
    }

    [Fact]
    public void A_handler_makes_itself_once_and_stays()
    {
        var handler = Cashier.Instance!;
        Scenes.Load("next");
        Frame();
        Assert.Same(handler, Cashier.Instance);
        Assert.Equal(("[HANDLER] Cashier (self-generated)", 1), (handler.Name, handler.Awoken));
    }

    [Fact]
    public void None_is_made_while_quitting()
    {
        App.IsQuitting = true;
        Assert.Null(Cashier.Instance);
    }

    [Fact]
    public void Goods_are_paid_in_whole_pieces_and_unknown_ones_not_at_all()
    {
        var (gems, food) = (Currency.Gems.Count, Currency.PetFood.Count);
        Cashier.Instance!.RewardPlayer("gems", 2.9m, "Award");
        Cashier.Instance.RewardPlayer("golden_currency", 2.9m, "Award");
        Cashier.Instance.RewardPlayer("pebbles", 9, "Award");
        // 2.9 is paid as 2. The unknown "pebbles" neither throws nor ends up as pet food.
        Assert.Equal((gems + 2, 2, food), (Currency.Gems.Count, Currency.Golden.Count, Currency.PetFood.Count));
    }
}
