/*
 * Checks the Ferrix levels, the chapter gift and the refill of lives against the started app. The
 * level test reads levels straight from the parser for two player buckets. The gift test taps
 * through the real screens and kills the app twice, so only what was stored can carry over. The
 * lives test sets balance and time stamp by hand and has the player work out the rest.
 */
using Engine;
using Ferrix;

namespace Game.Tests;

public sealed class FerrixPlayerTests : FerrixWorld
{
    [Fact]
    public void Every_level_can_be_begun_and_kept()
    {
        WaitFor(() => App.HasAppStarted);
        foreach (var bucket in new[] { "A", "B" })
        {
            App.Player.playerBucket = bucket;
            // The range runs 50 numbers past the predetermined levels, so levels from beyond that
            // table are checked too.
            foreach (var number in Enumerable.Range(1, FerrixDataParser.PREDETERMINED_LEVELS + 50))
            {
                var level = FerrixDataParser.Instance.GetLevelData(number);
                Assert.InRange(level.colData.Count, 2, FerrixGameUIController.MAX_COLUMNS);
                Assert.All(level.colData, column => Assert.Equal(column.maxHeight, column.Height));
                Assert.InRange(level.totalInitialPets, 1, level.colData.Count);
                Assert.True(FerrixRules.HasWord(level), $"{bucket} {number} has no word: {FerrixRulesTests.Show(level)}");
                Assert.Equal(level.ToJSON(), FerrixLevelData.FromJSON(level.ToJSON())!.ToJSON());
            }
        }
    }

    [Fact]
    public void A_chapters_gift_that_was_paid_is_gone_after_a_kill()
    {
        Play("until Play");
        FerrixPlayer.Instance!.isGiftOpen = true;
        // The flag is set directly on the player, so it is saved by hand before the kill; the
        // restarted app must find it to offer Reward2.
        App.Player.SaveState();
        KillAndStart();
        Play("until Reward2");
        var before = Currency.Coins.Balance;
        Play("tap Reward2");
        var paid = Currency.Coins.Balance;
        Assert.True(paid > before);
        KillAndStart();
        Play("until Play");
        Assert.Equal((paid, false), (Currency.Coins.Balance, FerrixPlayer.Instance!.isGiftOpen));
    }

    [Theory]
    [InlineData(14, 1)]
    [InlineData(15, 2)]
    [InlineData(46, 4)]
    [InlineData(600, 5)]
    // A clock that was set back.
    [InlineData(-600, 1)]
    public void Lives_come_back_with_time(int minutes, int lives)
    {
        WaitFor(() => App.HasAppStarted);
        var player = FerrixPlayer.Instance!;
        (player.livesBalance, player.lastLifeTopupTime) = (1, DateTimeCheat.UtcNow.AddMinutes(-minutes));
        // One life comes back per full 15 minutes, up to 5. From a balance of 1, 14 minutes add
        // none, 46 add three to make 4, and 600 would add 40 but stop at 5. A stamp in the future
        // adds and takes nothing.
        player.RefreshPlayerLives();
        Assert.Equal(lives, player.livesBalance);
        Assert.InRange(player.NextLifeIn, TimeSpan.Zero, TimeSpan.FromMinutes(15));
    }
}
