namespace Game;

/// <summary>The base of every debug page: one shared object of each.</summary>
public abstract class BrightmoorTweakpagesParent<T> : Tweakpage where T : BrightmoorTweakpagesParent<T>, new()
{
    static T? instance;

    public static T Instance => instance ??= new();

    /// <summary>For those who change what the page shows. Never makes the page.</summary>
    public static void NotifyPropertyChanged(string name) => instance?.DoOnPropertyChanged(name);
}

/// <summary>A page that is there when its feature is.</summary>
public abstract class FeaturePage<T, TFeature> : BrightmoorTweakpagesParent<T> where T : FeaturePage<T, TFeature>, new() where TFeature : Feature
{
    protected static TFeature Feature => Features.Get<TFeature>() ?? throw NotNow($"{typeof(TFeature).Name} isn't in this title");

    protected internal override string Section => "Features";
    protected internal override bool IsOn => Features.Get<TFeature>() is { IsOn: true };
}
