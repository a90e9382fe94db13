namespace Game;

/// <summary>Shows the text of a key in the player's language, also after the language changes. Where the key has no text, the label keeps its own.</summary>
public sealed class LocalizeText : Component
{
    public string key = "";

    /// <summary>Fill the places {0}, {1}, … of the text; as they stand, or as keys of further texts.</summary>
    public List<string> keyParams = [];
    public bool localizeKeyParams;

    /// <summary>Puts the text into the title's own format for headings.</summary>
    public bool isTitle;

    string mLanguage = "";
    string? ownText;
    bool mStarted;

    protected override void OnCreated() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnLocalize));

    protected override void OnStarted()
    {
        mStarted = true;
        Localize();
    }

    protected override void OnEnabled()
    {
        if (mStarted)
            Localize();
    }

    void OnLocalize()
    {
        if (mLanguage != Localization.instance?.currentLanguage)
            Localize();
    }

    public void Localize()
    {
        if (Localization.instance is not { } localization || Get<Label>() is not { } label)
            return;
        mLanguage = localization.currentLanguage;
        ownText ??= label.Text;
        if (key.Length == 0)
            key = ownText;
        var text = Find(localization, key) ?? ownText;
        if (keyParams.Count > 0)
            text = string.Format(text, [.. keyParams.Select(param => localizeKeyParams ? Find(localization, param) ?? param : param)]);
        label.Text = isTitle ? string.Format(App.getGameEcon.titleFormat, text) : text;
    }

    static string? Find(Localization localization, string key) => localization.Get(key) is var text && text != key ? text : null;
}
