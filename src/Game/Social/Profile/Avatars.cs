namespace Game;

/// <summary>The pictures that players and clubs choose from.</summary>
public static class Avatars
{
    public const int Members = 25, Clubs = 20;

    /// <summary>A head in a round frame. An unknown number shows one of the others.</summary>
    public static Sprite? OfMember(int id) => Resources.Sprite($"avatars/{Within(id, Members)}");

    /// <summary>As others see the member: the picture of the account that they signed in with, or else the one that they chose here.</summary>
    public static Sprite? Of(Profile member) => (member.UseFacebook ? FacebookPlugin.PictureOf(member.FacebookId) : null) ?? OfMember(member.AvatarId);

    /// <summary>The player's own, seen in the same way.</summary>
    public static Sprite? Mine => FacebookPlugin.MyPicture ?? OfMember(SocialManager.AvatarID);

    public static Sprite? OfClub(int id) => Resources.Sprite($"emblems/{Within(id, Clubs)}");

    public static Image Member(int id, float size) => View(OfMember(id), size);
    public static Image Member(Profile member, float size) => View(Of(member), size);
    public static Image Me(float size) => View(Mine, size);
    public static Image Club(int id, float size) => View("emblem", OfClub(id), size);

    static int Within(int id, int count) => (id % count + count) % count;

    public static Image View(Sprite? picture, float size) => View("avatar", picture, size);

    static Image View(string name, Sprite? picture, float size)
    {
        var image = new Image(picture) { Fit = ImageFit.Contain, Touchable = false };
        new SceneObject(name) { image }.Size = new(size);
        return image;
    }
}
