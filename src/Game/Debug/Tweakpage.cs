namespace Game;

/// <summary>A page of the debug panel. The values that it shows say when they change, also while there is no panel.</summary>
public abstract class Tweakpage<T> where T : Tweakpage<T>
{
    public static event Action<string>? PropertyChanged;

    public static void NotifyPropertyChanged(string name) => PropertyChanged?.Invoke(name);
}

public partial class Tweakpages_DateTime : Tweakpage<Tweakpages_DateTime>;

public partial class Tweakpages_Player : Tweakpage<Tweakpages_Player>;
