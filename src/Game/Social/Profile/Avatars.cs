namespace Game;

/// <summary>The pictures that players and clubs choose from.</summary>
public static class Avatars
{
    public const int Members = 25, Clubs = 20;

    /// <summary>A head in a round frame. An unknown number shows one of the others.</summary>
    public static Sprite? OfMember(int id) => Resources.Sprite($"avatars/{Within(id, Members)}");

    public static Sprite? OfClub(int id) => Resources.Sprite($"emblems/{Within(id, Clubs)}");

    public static Image Member(int id, float size) => View("avatar", OfMember(id), size);
    public static Image Club(int id, float size) => View("emblem", OfClub(id), size);

    static int Within(int id, int count) => (id % count + count) % count;

    static Image View(string name, Sprite? picture, float size)
    {
        var image = new Image(picture) { Fit = ImageFit.Contain, Touchable = false };
        new SceneObject(name) { image }.Size = new(size);
        return image;
    }
}
