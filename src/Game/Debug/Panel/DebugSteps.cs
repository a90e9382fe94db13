namespace Game;

/// <summary>The steps with which a script reaches any state at once: what the debug panel can do, by name and without opening it.</summary>
public static class DebugSteps
{
    public static Dictionary<string, ScriptStep> All => new()
    {
        ["set"] = text => Do(() =>
        {
            var end = text.IndexOf(' ');
            DebugPages.Set(end < 0 ? text : text[..end], end < 0 ? "" : text[end..]);
        }),
        ["press"] = name => Do(() => DebugPages.Press(name)),
        ["options"] = _ => Do(List),
    };

    /// <summary>What stands in the way, but may pass.</summary>
    static string? Do(Action action)
    {
        if (!CompanyDevices.CompanyDevice())
            throw new ScriptException("only test devices can do this: start with --test-device");
        if (!App.HasAppStarted || Scenes.Active is null or { Name: "Bootstrap" } || Bootstrapper.Instance is { IsLoadingScene: true } || Tools.IsLoadingScene())
            return "the game is still loading";
        try
        {
            action();
            DebugPages.RenewScene();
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

    static void List()
    {
        foreach (var page in DebugPages.All)
            foreach (var option in page.Options)
                Console.WriteLine($"{page.Name}.{option.Name}\t{(option.Press != null ? "press" : option.Write != null ? "set" : "read")}\t{option.Read?.Invoke()}");
    }
}
