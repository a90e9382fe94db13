using System.Reflection;

namespace Game;

/// <summary>
/// A page of the debug panel. Its public properties and methods without parameters are its options, in the order in which they are declared:
/// text, number, date or choice, switch, button. A page joins by itself: nothing lists it.
/// </summary>
public abstract class Tweakpage
{
    IReadOnlyList<MemberInfo>? members;

    /// <summary>A value that the page shows has changed.</summary>
    public event Action<string>? PropertyChanged;

    /// <summary>What scripts call it where two pages have an option of the same name.</summary>
    internal string Name => GetType().Name.Replace("BrightmoorTweakpages", "").Replace("Tweakpages_", "");

    protected internal virtual string Title => DebugOption.Spaced(Name);

    /// <summary>The heading of the main page under which it is found.</summary>
    protected internal virtual string Section => "Pages";

    /// <summary>Off: it isn't there.</summary>
    protected internal virtual bool IsOn => true;

    /// <summary>Options that are only known while playing.</summary>
    protected virtual IEnumerable<DebugOption> MoreOptions => [];

    public IEnumerable<DebugOption> Options
    {
        get
        {
            var group = "";
            foreach (var member in members ??= FindMembers())
            {
                group = member.GetCustomAttribute<OptionAttribute>()?.Group ?? group;
                yield return DebugOption.Of(this, member, group);
            }
            foreach (var option in MoreOptions)
                yield return option;
        }
    }

    public void DoOnPropertyChanged(string name) => PropertyChanged?.Invoke(name);

    /// <summary>The scene shows what an option has changed once it is loaded again.</summary>
    protected static void RenewScene() => DebugPages.SceneIsOld = true;

    /// <summary>Opens the text window in the panel's place. It asks for the text in every frame.</summary>
    protected static void ShowText(string title, Func<string> source)
    {
        HUDWindow.SetupHUD(title, source);
        DebugPanel.Hide();
    }

    protected static void Toast(string text) => DebugMessageDisplay.DisplayMessage(text, 3);

    /// <summary>The option can't act at the moment: the panel says why, a script waits for a while.</summary>
    protected static NotNow NotNow(string why) => new(why);

    MemberInfo[] FindMembers() =>
    [
        .. GetType().GetMembers(BindingFlags.Instance | BindingFlags.Public)
            .Where(member => member.DeclaringType is { IsGenericType: false } declaring && declaring.IsSubclassOf(typeof(Tweakpage))
                && (member is PropertyInfo { CanRead: true } || member is MethodInfo { IsSpecialName: false } method && method.GetParameters().Length == 0))
            .OrderBy(member => (member as PropertyInfo)?.GetMethod!.MetadataToken ?? member.MetadataToken),
    ];
}

public sealed class NotNow(string why) : Exception(why);
