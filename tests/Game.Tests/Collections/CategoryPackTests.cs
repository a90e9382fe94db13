/*
 * Covers category packs from their word table to the reward for completing them. PurchasePack
 * makes a pack the player's, OpenAndPlayPack starts its own mode, and CategoryPacksProgress holds
 * the number of levels done, which also decides the next word. CompleteLevel advances that number,
 * and ResolveNewlyCompletedPack then turns a finished pack into progress towards a reward. Several
 * tests write the progress directly to start near the end of a pack.
 */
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
        // A column belongs to the pack whose id heads it, so "odd" under "x" is dropped. Empty
        // cells are skipped, and " red " is trimmed and put in capitals.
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
        // Buying an owned pack succeeds without a charge and leaves its progress at 7. The 100
        // coins are the price of both packs together.
        Assert.True(Packs.PurchasePack(Pack(4)));
        Assert.Equal((coins - 100, 7), (Currency.Coins.Balance, Packs.GetPackProgress(4)));
        Assert.False(Packs.PurchasePack(Pack(11)));
        Assert.False(Packs.PurchasePack(Pack(22)) || Packs.IsPackOwned(11));
        // A pack that began yesterday and lasts two days is open now; the same pack was refused
        // before it had these dates.
        CategoryPackData.LimitPacks(new List<object> { new Dictionary<string, object> { ["id"] = 22, ["start_date"] = DateTimeCheat.UtcNow.AddDays(-1).ToString("u"), ["duration"] = 2 } });
        Assert.True(Pack(22).IsAvailable);
    }

    [Fact]
    public void A_pack_is_played_beside_the_normal_levels()
    {
        Begin();
        Packs.PurchasePack(Pack(4));
        // Read before playing, because the word depends on the progress, which the finished level
        // changes.
        var (word, size) = (Packs.GetWordFromPack(4)!, Packs.SizeOf(4));
        Packs.OpenAndPlayPack(Pack(4));
        Frame(240);
        Assert.Equal($"SPORTS I\n1/{size}", TopBar.Instance!.LevelName);
        Assert.Contains(word, Board.getLines.Select(line => line.answer));
        // The answers are copied first, so that the loop doesn't depend on a board that changes
        // with each swipe.
        foreach (var answer in Board.getLines.Select(line => line.answer).ToArray())
            Swipe(answer);
        Frame(240);
        // The pack has moved on by one level while the player's own level stays at 160.
        Assert.Equal((1, 160), (Packs.GetPackProgress(4), App.Player.level));
        Assert.NotEqual(word, Packs.GetWordFromPack(4));

        Scenes.Load("LaunchScene");
        Frame(30);
        Assert.True(PlayMode.IsNormal);
    }

    /// <summary>Whatever words the player's group knows, and beside bonus answers, which come by chance. A language may lack packs.</summary>
    [Theory]
    [InlineData("en", "A", 28)]
    [InlineData("en", "B", 28)]
    [InlineData("es", "A", 19)]
    public void Every_level_of_every_pack_asks_for_enough_words(string language, string group, int packs)
    {
        Begin();
        App.Player.playerBucket = group;
        Localization.instance!.currentLanguage = language;
        // The library is set up again after the group and the language have changed, so that
        // levels are chosen for them.
        LevelLibrary.Instance.ReInitialize();
        var found = 0;
        // A pack without words in this language has size 0 and is passed over, hence 19 packs in
        // Spanish against 28 in English.
        foreach (var pack in CategoryPackData.packList.Where(pack => Packs.SizeOf(pack.packId) > 0))
        {
            found++;
            Assert.InRange(Packs.SizeOf(pack.packId), 60, 100);
            for (var level = 0; level < Packs.SizeOf(pack.packId); level++)
            {
                App.Player.Properties.CategoryPacksProgress[pack.packId] = level;
                var word = Packs.GetWordFromPack(pack.packId)!;
                var built = new CategoryPackMode(Packs, pack).ChooseLevel();
                // Answers that start with an asterisk are bonus answers and don't count. Of the
                // others there must be 5 to 15, with the pack's word among them.
                Assert.True(built.language == language && GameLevel.WordsOf(built.answers).FindAll(answer => !answer.StartsWith('*')) is { Count: >= 5 and <= 15 } answers && answers.Contains(word), $"{pack.FullTitle} {word}: {built.answers}");
            }
        }
        Assert.Equal(packs, found);
    }

    /// <summary>In another language a pack may go on.</summary>
    [Fact]
    public void Completed_packs_earn_a_reward_once()
    {
        Begin();
        var coins = Currency.Coins.Balance + Currency.Golden.Balance;
        var rewards = 0;
        foreach (var id in new[] { 4, 5, 12 })
        {
            // One level short of the end, so that a single CompleteLevel finishes the pack.
            App.Player.Properties.CategoryPacksProgress[id] = Packs.SizeOf(id) - 1;
            Assert.True(Packs.CompleteLevel(Pack(id)));
            Assert.True(Packs.IsPackCompleted(id) && Packs.GetWordFromPack(id) == null);
            rewards += Packs.ResolveNewlyCompletedPack() == null ? 0 : 1;
            // Resolving uses up the finished pack, so asking again gives null.
            Assert.Null(Packs.ResolveNewlyCompletedPack());
            // The first reward takes two packs: 4 brings none, 5 brings it, and 12 already counts
            // towards the next.
            Assert.Equal(id == 4 ? 0 : 1, rewards);
        }
        Localization.instance!.currentLanguage = "es";
        App.Player.Properties.CategoryPacksProgress[5] = Packs.SizeOf(5) - 1;
        // Pack 5 can be finished in Spanish too, but it was completed before and doesn't count as
        // new.
        Assert.True(Packs.CompleteLevel(Pack(5)) && Packs.PackNewlyCompleted == null);
        // The next reward asks for three packs, and pack 12 is the first of them.
        Assert.Equal((3, 1), (App.Player.Properties.CategoryRewardTargetPacks, App.Player.Properties.CategoryRewardCurrentPacks));
        Assert.True(Currency.Coins.Balance + Currency.Golden.Balance >= coins);
    }
}
