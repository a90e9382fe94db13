/*
 * Lets a tester force the sub-category offered for each primary category. The properties share Get
 * and Set: selected remembers the number for display, and the parser's HackCategories receives the
 * name.
 */
using Game;

namespace Quizmoor;

/// <summary>Puts sub-categories into the next offer: by their number among those that are open, −1 for the usual draw.</summary>
public sealed class Tweakpages_QZTCategoryHack : BrightmoorTweakpagesParent<Tweakpages_QZTCategoryHack>
{
    readonly Dictionary<QuizmoorCategoryID, int> selected = [];

    protected internal override string Title => "Quiz Categories";

    public void CheckAvailableCategories() => ShowText("All Available Categories", Tweakdeck_Instantiator.GetQZTCategoriesInfo);

    [Option(Group = "Selection")]
    public int General { get => Get(QuizmoorCategoryID.General); set => Set(QuizmoorCategoryID.General, 0, value); }
    public int Sports { get => Get(QuizmoorCategoryID.Sports); set => Set(QuizmoorCategoryID.Sports, 1, value); }
    public int Entertainment { get => Get(QuizmoorCategoryID.Entertainment); set => Set(QuizmoorCategoryID.Entertainment, 2, value); }

    int Get(QuizmoorCategoryID category) => selected.GetValueOrDefault(category, -1);

    /// <summary>
    /// Numbers count from 1, so 3 takes the third name. A number that matches no name, such as 0,
    /// leaves HackCategories unchanged. The place must be the category's own: 0 for General, 1 for
    /// Sports, 2 for Entertainment.
    /// </summary>
    void Set(QuizmoorCategoryID category, int place, int number)
    {
        selected[category] = number;
        var bank = QuizmoorDataParser.Instance;
        if (number == -1)
            bank.HackCategories[place] = "";
        else if (bank.getAvailableSubCategories()[category].ElementAtOrDefault(number - 1) is { } name)
            bank.HackCategories[place] = name;
    }
}
