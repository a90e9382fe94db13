/*
 * Checks the numbers behind Zentivo's forests: what a raid can take, how server knobs change the
 * economy, and whether a forest's plan fits the window. The raid and plan tests ask
 * ZentivoGameEconHelper for their figures, while the server test writes into the shared
 * ZentivoGameEcon instance and reads it back.
 */
using Engine;
using Game;
using Game.Tests;

namespace Zentivo.Tests;

public sealed class EconomyTests : TitleWorld
{
    protected override WordGames.GameNames Title => WordGames.GameNames.Zentivo;

    static ZentivoGameEcon Econ => ZentivoGameEcon.Instance;

    [Fact]
    public void A_raid_hides_all_that_it_can_take()
    {
        Assert.Equal(((30, 120), (264, 1056), (30, 120)), (ZentivoGameEconHelper.GetRaidEligibleAcornsMinMax(2), ZentivoGameEconHelper.GetRaidEligibleAcornsMinMax(20), ZentivoGameEconHelper.GetRaidEligibleAcornsMinMax(1)));
        for (var i = 0; i < 100; i++)
        {
            var acorns = ZentivoGameEconHelper.GetRandomRaidEligibleAcorns(2);
            // Amounts are multiples of 6, which lets the picker options add up to the whole
            // amount.
            Assert.True(acorns is >= 30 and <= 120 && acorns % 6 == 0);
            Assert.Equal(acorns, ZentivoGameEconHelper.GeneratePickerOptionsFromEligibleAcorns(acorns).Sum());
        }
        // 35 / 6 is 5 in whole numbers, and the options are 0, 1, 1 and 4 times that. They add up
        // to 30, so an amount that 6 does not divide loses its remainder.
        Assert.Equal([0, 5, 5, 20], ZentivoGameEconHelper.GeneratePickerOptionsFromEligibleAcorns(35).Order());
    }

    [Fact]
    public void The_server_changes_only_what_it_names()
    {
        Econ.ParseServerJsonKnobs((System.Collections.IDictionary)Json.Read("""{"word_streak_forest_level_unlock": 3, "forests": [{"raid_min_max": [1, 2]}, {"attack_rewards": [7, 8], "raid_min_max": [9]}]}""")!);
        // The first entry of the list is forest 1. The second names only one raid value, so forest
        // 2 keeps (30, 120), yet its attack rewards are taken. The chest's unlock level is not
        // named and stays 2.
        Assert.Equal((3, 2, (1, 2), (30, 120), (7, 8)),
            (Econ.WordStreakUnlockLevel, Econ.RewardWordChestUnlockLevel, Econ.RaidEligibleAcornsMinMax[1], Econ.RaidEligibleAcornsMinMax[2], Econ.AttackRewardAcorns[2]));
    }

    [Fact]
    public void Forests_find_room_for_all_their_places_in_windows_of_all_shapes()
    {
        (float Width, float Height)[] windows = [(1080, 1920), (1080, 2340), (1920, 1080), (2560, 1080)];
        // Four forests in four windows give 16 plans. Each yields an empty text or names its
        // place, so a failure lists all the bad combinations at once.
        var faults = new[] { 1, 2, 12, 28 }.SelectMany(forest => windows.Select(window => (forest, window))).AsParallel().Select(place =>
        {
            var (forest, (width, height)) = place;
            var plan = new PaperForest(forest, ZentivoGameEconHelper.GetForestEconData(forest).stages, new(width, height), new(40, 0.22f * height, width - 40, 0.75f * height)).Plan;
            return plan.Trees.Length == ZentivoGameEconHelper.GetForestEconData(forest).stages && plan.DigSpots.Length == 4 && plan.Finds.Length is >= 4 and <= 8 && plan.All.All(spot => plan.Safe.Contains(spot.Foot)) ? "" : $"{forest} in {width} x {height}";
        });
        Assert.Empty(faults.Where(fault => fault.Length > 0));
    }
}
