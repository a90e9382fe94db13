/*
 * Follows the forest from the price of a tree to the move into the next forest, and its state
 * through saving and loading. ZentivoForestManager does the growing and takes the acorns from
 * ZentivoPlayer, so the tests set the player's acorns first and then read both. The tests of old
 * and damaged saves change Preferences directly and load a new player from them.
 */
using Engine;
using Game;
using Game.Tests;

namespace Zentivo.Tests;

/// <summary>Acorns become trees, and one forest follows another.</summary>
public sealed class ForestTests : BoardWorld
{
    static ZentivoPlayer Player => ZentivoPlayer.Instance;
    static ZentivoForestManager Forest => ZentivoForestManager.Instance!;

    public ForestTests() => OpenLobby(GameNames.Zentivo);

    /// <summary>
    /// Forest 1 stops rising at 5: 1 + 2 + 3 + 4 + 6 x 5 = 40. Forest 2 rises by 10 through its 15
    /// trees, 90 on average, which makes 1350.
    /// </summary>
    [Theory]
    [InlineData(1, "1 2 3 4 5 5 5 5 5 5", 40)]
    [InlineData(2, "20 30 40 50 60 70 80 90 100 110 120 130 140 150 160", 1350)]
    public void Each_tree_costs_more_than_the_one_before(int forest, string costs, int all)
    {
        var data = ZentivoGameEconHelper.GetForestEconData(forest);
        var trees = Enumerable.Range(0, data.stages).Select(data.GetGrowthCost).ToArray();
        Assert.Equal((costs, all), (string.Join(' ', trees), trees.Sum()));
    }

    [Fact]
    public void The_way_leads_through_all_fifty_forests()
    {
        for (var number = 1; number <= 50; number++)
        {
            Assert.Equal((number, 0), (Forest.CurrentForestLevel, Forest.CurrentForestGrowth));
            // The first forest has no chest to collect. From the second on there is one, and it
            // can be taken just once, as the next line checks.
            Assert.Equal(number > 1, Forest.CollectForestChest());
            Assert.False(Forest.CollectForestChest());
            while (!Forest.IsAtMaxGrowth)
            {
                // One acorn too few must grow nothing; the exact price must be enough and leave 0.
                Player.acorns = Forest.CurrentGrowthCost - 1;
                Assert.Null(Forest.AddGrowth());
                Player.acorns++;
                Assert.NotNull(Forest.AddGrowth());
                Assert.Equal(0, Player.acorns);
            }
            // After the fiftieth forest there is nowhere to go, so the last call returns false.
            Assert.Equal(number < 50, Forest.ContinueNextForest());
        }
        Assert.True(Forest.IsAtLastForest);
    }

    [Fact]
    public void While_a_tree_is_chopped_growth_costs_half()
    {
        Forest.Hack_SetForestLevel(3);
        Player.forestMapData = Map.Of(20, 5);
        Player.forestMapData.Trees.ElementAt(2).status = TreeStatus.Damaged;
        // Five trees had grown, but the damaged one does not count, which leaves 4. Growing is at
        // half price until tree 2 is mended; then five count again and the next costs the full
        // 115.
        Assert.Equal((4, 50), (Forest.CurrentForestGrowth, Forest.CurrentGrowthCost));
        Player.acorns = 50;
        Assert.Equal(2, Forest.AddGrowth(damagedTreeIdToFix: 2)!.id);
        Assert.Equal((5, 115, 0), (Forest.CurrentForestGrowth, Forest.CurrentGrowthCost, Player.acorns));
    }

    [Fact]
    public void What_has_grown_is_there_after_a_restart()
    {
        Forest.Hack_SetForestLevel(2);
        (Player.acorns, Player.shields) = (70, 2);
        Forest.AddGrowth();
        Forest.AddGrowth();
        Player.Learn(TutorialId.Raid);
        Player.SaveState();
        Restart();
        // The two trees cost 20 and 30, so 70 - 50 = 20 acorns are left.
        Assert.Equal((2, 2, 20, 2, true), (Player.currentForestID, Forest.CurrentForestGrowth, Player.acorns, Player.shields, Player.Knows(TutorialId.Raid)));
    }

    /// <summary>
    /// The old number 0 is forest 1 and 2 is forest 3, while the growth is taken over unchanged.
    /// The chest's forest follows the new number.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 1, 3, 10)]
    [InlineData(2, 0, 3, 0, 20)]
    public void A_save_that_counted_forests_from_0_goes_on(int oldForest, int oldGrowth, int forest, int growth, int trees)
    {
        // Without the map and the version the save looks like an old one, so the trees must be
        // rebuilt from the two numbers set below.
        Preferences.Delete("znv_frst_mapdata");
        Preferences.Delete("znv_forest_ver");
        Preferences.SetInt("znv_curr_forest", oldForest);
        Preferences.SetInt("znv_curr_growth", oldGrowth);
        var player = new ZentivoPlayer();
        player.LoadFromLocal();
        Assert.Equal((forest, growth, trees, forest), (player.currentForestID, player.forestMapData.CurrentForestGrowth(true), player.forestMapData.Trees.Count(), player.currentChestID));
    }

    [Fact]
    public void A_damaged_map_costs_the_trees_but_not_the_forest()
    {
        Forest.Hack_SetForestLevel(7);
        // The broken text is written as often as there are values under the key, so that no good
        // one is left to fall back on. ToArray takes the list first, as the writes change it.
        foreach (var _ in Preferences.Values("znv_frst_mapdata").ToArray())
            Preferences.SetText("znv_frst_mapdata", "{\"area\":");
        var player = new ZentivoPlayer();
        player.LoadFromLocal();
        Assert.Equal((7, 20), (player.currentForestID, player.forestMapData.Trees.Count()));
    }
}
