using Engine;
using Ferrix;

namespace Game.Tests;

public sealed class FerrixRulesTests
{
    /// <summary>A column is written from the bottom up; a letter may be followed by # for a crate, * for a web and ^ for a balloon.</summary>
    static FerrixLevelData Draw(string columns)
    {
        var level = new FerrixLevelData { level = 50 };
        foreach (var (index, text) in columns.Split(' ').Index())
        {
            var column = new ColData(index, new Dictionary<string, object>());
            foreach (var sign in text)
                if (char.IsLetter(sign))
                    column.AddTile(sign, fromBottom: false);
                else if (sign == '#')
                    column.SetTileCrate(column.Height - 1, true);
                else if (sign == '*')
                    column.SetTileSpiderweb(column.Height - 1, true);
                else
                    column.SetTileBalloon(column.Height - 1, true);
            level.colData.Add(column);
        }
        return level;
    }

    internal static string Show(FerrixLevelData level) => string.Join(' ', level.colData.Select(column => string.Concat((column.letterData ?? "").Select((letter, row) =>
        $"{letter}{(column.IsTileCrate(row) ? "#" : "")}{(column.IsTileSpiderweb(row) ? "*" : "")}{(column.IsTileBalloon(row) ? "^" : "")}"))));

    [Theory]
    // A word takes its letters, and all above them move down.
    [InlineData("cxy axy txy", "cat", "xy xy xy")]
    // Crates beside it go with their letters, webs alone; what touches only at a corner stays.
    [InlineData("cq#x axq# tq*x", "cat", "x xq# qx")]
    // A web is torn before the crate below it.
    [InlineData("ca t xq#*", "cat", "  xq#*")]
    [InlineData("cq#* a t", "cat", "q#  ")]
    // A balloon is a letter like others.
    [InlineData("c^x a^ tx", "cat", "x  x")]
    public void A_word_clears_what_it_touches(string columns, string word, string left)
    {
        var level = Draw(columns);
        List<Place> tiles = [.. word.Select(letter => level.Places().First(place => level.IsFree(place) && level.LetterAt(place) == letter))];
        var broken = FerrixRules.ClearAround(level, tiles);
        FerrixRules.Remove(level, tiles.Concat(broken));
        Assert.Equal(left, Show(level));
    }

    [Theory]
    [InlineData("ab^", 1)]
    [InlineData("ab^c^", 2)]
    [InlineData("a^b", 0)]
    [InlineData("ab^*", 0)]
    [InlineData("a^", 1)]
    public void Balloons_with_nothing_on_them_float(string column, int floating) => Assert.Equal(floating, FerrixRules.Floating(Draw(column), 0).Count);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(59, 0)]
    [InlineData(60, 1)]
    [InlineData(121, 2)]
    [InlineData(480, 3)]
    [InlineData(481, 4)]
    public void Who_has_little_finds_more_below_a_cushion(int coins, int row) => Assert.Equal(row, FerrixChapterRewardPopup.RowFor(coins));
}
