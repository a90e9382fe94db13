namespace Game;

/// <summary>Creates a counter in the current look, in a corner of the screen or where its own object stands.</summary>
public abstract class StatViewInstantiator : Component
{
    /// <summary>Between the counter and the screen's edges.</summary>
    static readonly Vector2 inset = new(48, Look.TopLine - CounterView.Height / 2);

    /// <summary>What the counter is put into; the own object when absent.</summary>
    public SceneObject? statViewParent;

    public bool interactableByDefault = true;

    /// <summary>Where in the parent the counter stands; with none, it is centred on this object, wherever that is.</summary>
    public Anchor anchorOverride = Anchor.topRight;

    protected SceneObject? statViewObject;
    protected TweenCoinsText? statViewTextTween;
    bool enabledByDefault = true;

    public CurrencyStatView? StatView { get; private set; }

    protected bool hasCreated { get; private set; }

    public void SetEnabledByDefault(bool value) => enabledByDefault = value;

    public void SetStatViewValue(int instantValue) => statViewTextTween?.Set(instantValue);

    protected abstract Template? GetTemplateFromTheme();
    protected virtual void OverrideStatViewPosition(SceneObject rect) { }
    protected virtual bool ShouldCreate() => true;
    protected virtual void SetupAnimatedElements() { }

    protected override void OnCreated() => Create();

    void Create()
    {
        if (hasCreated || !ShouldCreate())
            return;
        Place();
        if (GetTemplateFromTheme()?.Create(active: false) is not { } created)
            return;
        hasCreated = true;
        statViewObject = created;
        StatView = created.Get<CurrencyStatView>();
        statViewTextTween = created.GetBelow<TweenCoinsText>(includeInactive: true);
        if (statViewParent == null)
            MoveInside(created);
        (statViewParent ?? Object).Add(created);
        StatView?.Interactable = interactableByDefault;
        created.Active = enabledByDefault;
        SetupAnimatedElements();
    }

    void Place()
    {
        if (anchorOverride == Anchor.none)
        {
            OverrideStatViewPosition(Object);
            return;
        }
        Object.SetUIAnchorPlain(anchorOverride);
        Object.Position = Vector2.Zero;
    }

    /// <summary>From a corner or an edge towards the middle.</summary>
    void MoveInside(SceneObject counter)
    {
        if (anchorOverride == Anchor.none)
            return;
        counter.Pivot = Object.Anchors.Min;
        counter.Position = (Vector2.One - 2 * counter.Pivot) * inset;
    }
}
