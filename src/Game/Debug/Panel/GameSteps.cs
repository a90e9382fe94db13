/*
 * Maps the names of script steps to actions on popups and on the debug panel's pages. A step
 * returns null when it is done, a text when something that may pass stands in the way, and throws
 * ScriptException when it fails. Opening a popup runs through Attempt alone, while set, press and
 * options go through Do, which first asks for a test device and renews the scene afterwards.
 * Dismiss checks for loading by itself, and popups runs without either check.
 */
namespace Game;

/// <summary>What scripts can do beside the engine's own steps: open a popup, and reach any state by what the debug panel offers, without opening it.</summary>
public static class GameSteps
{
    const string StillLoading = "the game is still loading";

    public static Dictionary<string, ScriptStep> All => new()
    {
        ["popup"] = name => Attempt(() =>
        {
            if (!PopupExamples.Open(name))
                throw new ScriptException("there is no such popup");
        }),
        ["dismiss"] = _ => IsLoading ? StillLoading : Dismiss(),
        ["popups"] = _ =>
        {
            Console.WriteLine(string.Join(' ', WindowFamilies.Loaded.SelectMany(family => family.Windows).Select(popup => popup.GetType().Name)));
            return null;
        },
        ["set"] = text => Do(() =>
        {
            // Splits at the first space, which stays with the value: "Player.Coins 50" gives
            // "Player.Coins" and " 50".
            var end = text.IndexOf(' ');
            DebugPages.Set(end < 0 ? text : text[..end], end < 0 ? "" : text[end..]);
        }),
        ["press"] = name => Do(() => DebugPages.Press(name)),
        ["options"] = part => Do(() => List(part)),
    };

    static bool IsLoading =>
        !App.HasAppStarted || Scenes.Active is null or { Name: "Bootstrap" } || Bootstrapper.Instance is { IsLoadingScene: true } || Tools.IsLoadingScene();

    static string? Dismiss()
    {
        // ToArray finishes the query before the first Close, which may change the windows it
        // reads. Flyouts and popups that are closing already are left alone.
        foreach (var popup in WindowFamilies.Loaded.Select(family => family.CurrentWindow).Where(popup => popup is { IsClosing: false } and not Flyout).ToArray())
            popup!.Close();
        if (!Popups.AreShown && Elements.FindVisible("Collect")?.Get<Button>() is { Interactable: true } gift)
            gift.Click();
        return Popups.AreShown ? "a popup doesn't go" : null;
    }

    static string? Do(Action action) => CompanyDevices.CompanyDevice() ? Attempt(() =>
    {
        action();
        // Reached only when the action went through; a NotNow skips it.
        DebugPages.RenewScene();
    }) : throw new ScriptException("only test devices can do this: start with --test-device");

    /// <summary>What stands in the way, but may pass.</summary>
    static string? Attempt(Action action)
    {
        if (IsLoading)
            return StillLoading;
        try
        {
            action();
            return null;
        }
        catch (NotNow exception)
        {
            return exception.Message;
        }
        catch (Exception exception) when (exception is ArgumentException or FormatException)
        {
            throw new ScriptException(exception.Message);
        }
    }

    static void List(string part)
    {
        // The part is sought in the whole page.option name, ignoring case; an empty part lists
        // everything.
        foreach (var page in DebugPages.All)
            foreach (var option in page.Options.Where(option => $"{page.Name}.{option.Name}".Contains(part, StringComparison.OrdinalIgnoreCase)))
                Console.WriteLine($"{page.Name}.{option.Name}\t{(option.Press != null ? "press" : option.Write != null ? "set" : "read")}\t{option.Read?.Invoke()}");
    }
}
