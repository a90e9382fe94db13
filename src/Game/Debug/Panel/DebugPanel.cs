/*
 * Runs the debug panel from the tap on its tab to the press of an option. A tap leads through Open
 * and Show to Fill, which throws away the list and builds it anew from the page or the search
 * text; typing in the search field calls Fill directly. Closing hides the sheet and lets
 * DebugPages reload the scene if an option made it outdated.
 */
namespace Game;

/// <summary>Lists the options of one page, or of all pages that have what is searched for.</summary>
public sealed partial class DebugPanel : Singleton<DebugPanel>
{
    const double DoubleTap = 0.4;

    public SceneObject sheet = null!, list = null!, back = null!;
    public OpacityGroup tab = null!;
    public Label heading = null!;
    public TextInput search = null!;

    /// <summary>
    /// Null until a page is first shown. It outlives Close, so the panel opens again where it was
    /// left.
    /// </summary>
    Tweakpage? page;
    /// <summary>
    /// Starts at negative infinity, so the very first tap can't count as the second of a pair.
    /// </summary>
    double tappedAt = double.NegativeInfinity;

    /// <summary>Hidden, it still answers to a double tap.</summary>
    public static bool TabIsShown
    {
        get => Instance?.tab.Alpha > 0;
        set
        {
            Instance?.tab.Alpha = value ? 1 : 0;
            DebugMessageDisplay.DisplayMessage(value ? "The debug tab will be <b>visible</b>"
                : "The debug tab will now be <b>hidden</b>.\n(You can still double-tap the area to open the debug panel)", 3);
        }
    }

    static Tweakpage First => App.getBehavior.hackBehavior.GetGameSpecificTweakpages();

    public static void Hide() => Instance?.Close();

    void TapTab()
    {
        // Compared before the new time is stored, or the difference would be zero. With the tab
        // hidden, taps at 10.0 and 10.3 open the panel, while 10.0 and 10.5 don't.
        var isDouble = Clock.RealNow - tappedAt < DoubleTap;
        tappedAt = Clock.RealNow;
        if (TabIsShown || isDouble)
            Open();
    }

    public void Open()
    {
        if (!App.HasAppStarted)
            return;
        sheet.Active = true;
        Show(page ?? First);
    }

    public void Close()
    {
        sheet.Active = false;
        // Waits until the panel closes, so several changes in a row cost one reload at most.
        DebugPages.RenewScene();
    }

    public void Show(Tweakpage shown)
    {
        // Must be set before Fill, which reads it.
        page = shown;
        search.Text = "";
        Fill();
    }

    void Back() => Show(First);

    void Fill()
    {
        var sought = search.Text.Trim();
        // Only the first page without a search links to the other pages. Elsewhere the back button
        // leads there, and clears a search too.
        var isFirst = page == First && sought.Length == 0;
        heading.Text = sought.Length > 0 ? "Search" : page!.Title;
        back.Active = !isFirst;
        list.DestroyChildren();

        if (sought.Length > 0)
            foreach (var found in DebugPages.All)
                Add(found.Options.Where(option => Has(option.Label, sought) || Has(option.Name, sought) || Has(found.Title, sought)), found.Title);
        else
            Add(page!.Options, "");
        if (isFirst)
            foreach (var section in DebugPages.All.Where(other => other != page).GroupBy(other => other.Section))
                Add(section.Select(other => new DebugOption(other.Title) { Group = section.Key, Press = () => Show(other) }), "");
        // The scroll position of the former list must not carry over to the new one. The
        // ScrollView sits on the list's parent, as View builds it.
        list.Parent!.Get<ScrollView>()!.Vertical = 1;
    }

    /// <summary>
    /// Spaces don't count on either side: "levelword" finds "Set Level Word".
    /// </summary>
    static bool Has(string text, string sought) => text.Replace(" ", "").Contains(sought.Replace(" ", ""), StringComparison.OrdinalIgnoreCase);

    /// <summary>Under their headings; neighbouring buttons share rows.</summary>
    void Add(IEnumerable<DebugOption> options, string title)
    {
        // Null differs from any group, even the empty one, so the first option always starts
        // afresh.
        string? group = null;
        SceneObject? buttons = null;
        foreach (var option in options)
        {
            var above = title.Length > 0 ? title : option.Group;
            if (above != group && above.Length > 0)
                list.Add(GroupHeading(above));
            // A new group or a value ends the row of buttons. Two buttons, a value and a button in
            // one group give a grid, a row for the value and a second grid, which keeps the page's
            // order.
            if (above != group || option.Press == null)
                buttons = null;
            group = above;
            if (option.Press == null)
                list.Add(OptionRow.View(option));
            else
            {
                if (buttons == null)
                    list.Add(buttons = Buttons());
                buttons.Add(Button(option));
            }
        }
    }

    /// <summary>Does what an option does, and says so when it can't.</summary>
    internal static void Try(Action action)
    {
        try
        {
            // Only the exceptions meant as answers to the user become messages; others go on to
            // the caller.
            action();
        }
        catch (Exception exception) when (exception is NotNow or FormatException or ArgumentException)
        {
            DebugMessageDisplay.DisplayMessage(exception.Message, 3);
        }
    }
}
