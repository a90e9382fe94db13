/*
 * Checks the balloon puzzle: grids made by BalloonGrids.Create, and the BalloonField on which
 * words are found and removed. Level turns a drawing of rows and a planned solution into level
 * data, so small cases can be written by hand, while seeded random numbers cover many generated
 * ones. A plan is an order of words, each with its slots in the full grid, and it holds only if
 * the words are taken in that order.
 */
namespace Game.Tests;

public sealed class BalloonFieldTests
{
    static readonly string[] words = ["LEMON", "GRAPE", "PEAR", "MANGO", "KIWI", "FIG", "PLUM", "CHERRY", "COCONUT", "EYE"];

    /// <summary>
    /// Spaces only part the rows and a dash is an empty cell. Indices run along the rows, so with 7
    /// columns index 9 is row 1, column 2, counted from 0.
    /// </summary>
    static CadrelleLevelData Level(int columns, string rows, params WordSolutionData[] solution) => new()
    {
        columnLimit = columns,
        gridData = [.. rows.Where(letter => letter != ' ').Select(letter => letter == '-' ? "" : letter.ToString())],
        gridSolutionData = [.. solution],
        requiredWords = [.. solution.Select(planned => planned.word)],
    };

    /// <summary>Hung upright and pushed columns aside, one word after the other.</summary>
    static CadrelleLevelData FirstLesson => Level(7, "FWSINER -IWNG-- --I---- --P---- --E----",
        new("SWIPE", [2, 9, 16, 23, 30]), new("WIN", [1, 3, 4]), new("FINGER", [0, 8, 10, 11, 5, 6]));

    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(10)]
    public void A_grid_can_always_be_cleared_in_the_planned_order_and_in_no_other(int count)
    {
        for (var seed = 0; seed < 60; seed++)
        {
            var random = new Random(seed);
            // GetItems may repeat a word, so the full list follows, and Distinct and Take leave
            // exactly count different words. The same random goes on into Create, so a failing
            // seed can be repeated.
            var chosen = random.GetItems(words, words.Length).Concat(words).Distinct().Take(count).ToList();
            var level = BalloonGrids.Create(chosen, backwards: 5, random);
            Assert.True(level.IsSound);
            Assert.Equal(chosen.Order(), level.requiredWords.Order());
            Assert.True(BalloonGrids.IsChain(level), $"seed {seed}");
        }
    }

    [Fact]
    public void A_mix_lays_another_word_open()
    {
        for (var seed = 0; seed < 60; seed++)
            Assert.NotEqual("KIWI", BalloonGrids.Create(["KIWI", "MANGO", "GRAPE"], 5, new(seed), seen: "KIWI").gridSolutionData[0].word);
    }

    [Fact]
    public void What_hangs_below_a_word_rises_and_columns_close_up()
    {
        var field = new BalloonField(FirstLesson);
        var remaining = new List<string> { "FINGER", "SWIPE", "WIN" };
        foreach (var word in new[] { "SWIPE", "WIN", "FINGER" })
        {
            // The list is in another order than the plan, so Next can't just take its first word.
            // Slot numbers stay those of the full grid after balloons have moved.
            var next = field.Next(remaining)!;
            Assert.Equal(word, next.word);
            field.Remove(field.Find(next.slotSequence)!);
            remaining.Remove(word);
        }
        Assert.Empty(field.Slots);
    }

    [Fact]
    public void A_word_is_read_from_the_balloon_that_was_pressed_first()
    {
        // Slots 2, 1, 0 run from right to left, so EGG is read as GGE.
        var field = new BalloonField(Level(3, "EGG", new WordSolutionData("GGE", [2, 1, 0])));
        Assert.Equal("GGE", string.Concat(BalloonField.Line(field.Find(2)!, field.Find(0)!)!.Select(slot => slot.Letter)));
        Assert.True(field.IsNext([2, 1, 0], ["GGE"]));
    }

    [Fact]
    public void A_stored_grid_that_lost_a_letter_is_not_sound()
    {
        var level = FirstLesson;
        Assert.True(level.IsSound);
        // Index 9 is the W of SWIPE. FirstLesson builds a new level at each call, so the damage
        // stays in this test.
        level.gridData[9] = "";
        Assert.False(level.IsSound);
    }

    [Fact]
    public void A_grid_comes_back_from_its_text()
    {
        var level = BalloonGrids.Create(words, 5, new(1));
        level.category = "Fruit";
        var text = Engine.Json.Write(level);
        Assert.StartsWith("""{"gridData":[""", text);
        Assert.Equal(text, Engine.Json.Write(Engine.Json.Read<CadrelleLevelData>(text)));
    }
}
