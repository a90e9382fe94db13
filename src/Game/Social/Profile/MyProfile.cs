namespace Game;

/// <summary>Changes what others see of the player.</summary>
static class MyProfile
{
    static PlayerProperties Properties => App.Player.Properties;

    public static void SetAvatar(int id)
    {
        if (id == SocialManager.AvatarID)
            return;
        Properties.profile_avatar_id = id;
        Properties.LifetimeProfileAvatarChanges++;
        LeaguesManager.Instance?.LastAvatarChange = ServerHandler.ServerTime;
        Save();
    }

    /// <summary>A blank name changes nothing.</summary>
    public static void SetName(string name)
    {
        name = name.Trim();
        if (name.Length == 0 || name == SocialManager.ProfileName)
            return;
        Properties.profile_name = name;
        Properties.LifetimeProfileNameChanges++;
        LeaguesManager.Instance?.LastNameChange = ServerHandler.ServerTime;
        Save();
    }

    /// <summary>A name that the player goes by elsewhere, unless they have chosen one here.</summary>
    public static void TakeName(string name)
    {
        name = Clean(name).Trim();
        if (name.Length == 0 || name == Properties.profile_name || Properties.LifetimeProfileNameChanges > 0)
            return;
        Properties.profile_name = name;
        Save();
    }

    /// <summary>Without the words that would hurt.</summary>
    public static string Clean(string name)
    {
        while (Objectionable.FoundObjectionable(name) is { Length: > 0 } found)
            name = name.Replace(found, "", StringComparison.OrdinalIgnoreCase);
        return name;
    }

    static void Save()
    {
        Properties.Save(true);
        LeaguesManager.Instance?.Save();
        LeaguesManager.DAO?.UpdateMyProfileInfo(true);
    }
}
