namespace Game;

/// <summary>The button of one kind of hint, with what that costs now. While the player is shown how to use it, it is free.</summary>
public abstract class HintTool<T> : MyButton where T : HintTool<T>
{
    static T? latest;

    protected Tag tag = null!;

    public static T? instance => latest.OrNone();

    protected abstract decimal Price { get; }
    protected virtual bool IsFree => HintDemoPopup<T>.IsShowing;

    protected override void OnCreated() => latest = (T)this;

    protected override void OnStarted()
    {
        base.OnStarted();
        Refresh();
    }

    /// <summary>The price that a press would be charged now.</summary>
    public virtual void Refresh()
    {
        if (IsFree)
            tag.Show(Localization.Localize("free_upper", "FREE"));
        else
            tag.ShowPrice(Price);
    }
}
