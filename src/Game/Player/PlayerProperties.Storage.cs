namespace Game;

public partial class PlayerProperties
{
    public PlayerProperties(bool isPlayerNew)
    {
        if (!isPlayerNew)
            LoadFromLocal();
        getSaver = new EasySaver<PlayerProperties>(this);
    }

    public EasySaver<PlayerProperties> getSaver { get; }

    public void Save(bool writePrefs)
    {
        getSaver.SoftSave();
        SecretPreferences.SetString(AccessToken, fb_access_token);
        if (writePrefs)
            PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>Records from before a value existed start it elsewhere than new ones.</summary>
    void LoadFromLocal()
    {
        (gridSize, GoldenMultiplier, WWWServerTimestamp, WWWEventProgress) = (6, 1, 0, 0);
        SavedFields.Load(this);
        WWWEventCollected = wWWEventCollected == 1;
        ReadCategories(Preferences.GetText("categories"));

        // Kept in the clear by older versions; the next save enciphers it.
        fb_access_token = SecretPreferences.GetString(AccessToken);
        if (fb_access_token.Length == 0)
            fb_access_token = Preferences.GetText(AccessToken);
    }
}
