using Engine;

namespace Game.Tests;

/// <summary>Packs are bought once, played in their own mode beside the normal levels, and completed ones earn a reward once.</summary>
public sealed class CategoryPackTests : BoardWorld
{
    static CategoryPacksManager Packs => CategoryPacksManager.Instance!;
    static CategoryPackInfo Pack(int id) => CategoryPackData.packList.Single(pack => pack.packId == id);

    void Begin(int level = 160) => Open(Level("C|A|T", "ACT|CAT"), playerLevel: level);

    [Fact]
    public void The_table_names_packs_in_its_first_row()
    {
        var words = PackWords.Read("id,4,x,7\r\nname,Sports,none,Colours\r\n,ball,odd, red \r\n,goal,,");
        Assert.Equal(["BALL", "GOAL"], words[4]);
        Assert.Equal(["RED"], words[7]);
        Assert.Equal(2, words.Count);
    }

    [Fact]
    public void A_pack_is_charged_once_and_keeps_its_progress()
    {
        Begin();
        var coins = Currency.Coins.Balance;
        Assert.True(Packs.PurchasePack(Pack(0)) && Packs.PurchasePack(Pack(4)));
        App.Player.Properties.CategoryPacksProgress[4] = 7;
        Assert.True(Packs.PurchasePack(Pack(4)));
        Assert.Equal((coins - 100, 7), (Currency.Coins.Balance, Packs.GetPackProgress(4)));
        Assert.False(Packs.PurchasePack(Pack(11)));
        Assert.False(Packs.PurchasePack(Pack(22)) || Packs.IsPackOwned(11));
        CategoryPackData.LimitPacks(new List<object> { new Dictionary<string, object> { ["id"] = 22, ["start_date"] = DateTimeCheat.UtcNow.AddDays(-1).ToString("u"), ["duration"] = 2 } });
        Assert.True(Pack(22).IsAvailable);
    }

    [Fact]
    public void A_pack_is_played_beside_the_normal_levels()
    {
        Begin();
        Packs.PurchasePack(Pack(4));
        var (word, size) = (Packs.GetWordFromPack(4)!, Packs.SizeOf(4));
        Packs.OpenAndPlayPack(Pack(4));
        Frame(240);
        Assert.Equal($"SPORTS I\n1/{size}", GameController.instance!.levelNameText!.Text);
        Assert.Contains(word, Board.getLines.Select(line => line.answer));
        foreach (var answer in Board.getLines.Select(line => line.answer).ToArray())
            Swipe(answer);
        Frame(240);
        Assert.Equal((1, 160), (Packs.GetPackProgress(4), App.Player.level));
        Assert.NotEqual(word, Packs.GetWordFromPack(4));

        Scenes.Load("LaunchScene");
        Frame(30);
        Assert.True(PlayMode.IsNormal);
    }

    [Fact]
    public void Completed_packs_earn_a_reward_once()
    {
        Begin();
        var coins = Currency.Coins.Balance + Currency.Golden.Balance;
        var rewards = 0;
        foreach (var id in new[] { 4, 5, 12 })
        {
            App.Player.Properties.CategoryPacksProgress[id] = Packs.SizeOf(id) - 1;
            Assert.True(Packs.CompleteLevel(Pack(id)));
            Assert.True(Packs.IsPackCompleted(id) && Packs.GetWordFromPack(id) == null);
            rewards += Packs.ResolveNewlyCompletedPack() == null ? 0 : 1;
            Assert.Null(Packs.ResolveNewlyCompletedPack());
            Assert.Equal(id == 4 ? 0 : 1, rewards);
        }
        Assert.Equal((3, 1), (App.Player.Properties.CategoryRewardTargetPacks, App.Player.Properties.CategoryRewardCurrentPacks));
        Assert.True(Currency.Coins.Balance + Currency.Golden.Balance >= coins);
    }
}
