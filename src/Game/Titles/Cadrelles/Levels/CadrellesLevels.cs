using Game;

namespace Cadrelles;

/// <summary>Where levels come from: two lessons, then grids that are built on another thread, the next one while the player still looks at the last.</summary>
public static class CadrellesLevels
{
    public const int Lessons = 2;

    static (int Level, Task<CadrelleLevelData> Grid)? next;

    /// <summary>Its grid, or what will be it.</summary>
    public static Task<CadrelleLevelData> Get(int level)
    {
        Prepare(level);
        return next!.Value.Grid;
    }

    public static void Prepare(int level)
    {
        if (next?.Level != level)
            next = (level, Create(level));
    }

    /// <summary>The next call draws new words.</summary>
    public static void Forget() => next = null;

    static Task<CadrelleLevelData> Create(int level)
    {
        if (level <= Lessons)
            return Task.FromResult(GetTutorialLevelData(level));
        var words = CadrellesDataManager.GetWords(level);
        return Task.Run(() =>
        {
            var grid = BalloonGrids.Create(words.requiredWords, Backwards(level), new());
            grid.category = words.category;
            return grid;
        });
    }

    /// <summary>How many of ten words read from right to left or upwards: none at first.</summary>
    public static int Backwards(int level) => level switch
    {
        < 20 => 0,
        < 60 => 2,
        < 120 => 3,
        _ => 5,
    };

    static CadrelleLevelData GetTutorialLevelData(int level) => level == 1
        ? Lesson("Let's Start! (Tutorial)", 7, "FWSINER" + "-IWNG--" + "--I----" + "--P----" + "--E----",
            new("SWIPE", [2, 9, 16, 23, 30]), new("WIN", [1, 3, 4]), new("FINGER", [0, 8, 10, 11, 5, 6]))
        : Lesson("Breakfast Time", 5, "MIDLK" + "-GGE-" + "--A--" + "--E--" + "--R--" + "--B--",
            new("EGG", [8, 7, 6]), new("BREAD", [27, 22, 17, 12, 2]), new("MILK", [0, 1, 3, 4]));

    static CadrelleLevelData Lesson(string category, int columns, string letters, params WordSolutionData[] solution) => new()
    {
        category = category,
        columnLimit = columns,
        gridData = [.. letters.Select(letter => letter == '-' ? "" : letter.ToString())],
        requiredWords = [.. solution.Select(planned => planned.word)],
        gridSolutionData = [.. solution],
    };
}
