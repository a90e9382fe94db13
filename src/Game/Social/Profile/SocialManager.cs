/*
 * Gives the player's name and avatar, drawing and saving a random one when the stored value still
 * means "none". Reading either property can therefore write to the player's properties; later
 * reads return what was saved, so the choice stays the same.
 */
namespace Game;

/// <summary>The name and the picture under which others see the player. A new player gets both by chance.</summary>
public static class SocialManager
{
    public const string NoName = "Player";

    static PlayerProperties Properties => App.Player.Properties;

    public static string ProfileName
    {
        get
        {
            if (Properties.profile_name == NoName)
            {
                Properties.profile_name = GetRandomProfileName();
                Properties.Save(true);
            }
            return Properties.profile_name;
        }
    }

    /// <summary>See <see cref="Avatars"/>.</summary>
    public static int AvatarID
    {
        get
        {
            // A negative id means that no avatar has been set; 0 is a real one.
            if (Properties.profile_avatar_id < 0)
            {
                Properties.profile_avatar_id = GetRandomAvatarID();
                Properties.Save(true);
            }
            return Properties.profile_avatar_id;
        }
    }

    public static string GetRandomProfileName() => $"{Pick(ProfileNames.Adjectives)} {Pick(ProfileNames.Nouns)}";
    /// <summary>
    /// Next excludes its upper bound, so the ids run from 0 to Avatars.Members - 1.
    /// </summary>
    public static int GetRandomAvatarID() => Random.Shared.Next(Avatars.Members);

    static string Pick(string[] from) => from[Random.Shared.Next(from.Length)];
}
