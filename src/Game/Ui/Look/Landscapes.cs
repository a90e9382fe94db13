namespace Game;

/// <summary>The landscapes of a title in the order of its chapters.</summary>
static class Landscapes
{
    static Dictionary<GameNames, List<string>>? byTitle;

    public static IReadOnlyList<string> Of(GameNames title)
    {
        byTitle ??= BuiltInData.Read<Dictionary<GameNames, List<string>>>("backgrounds/chapters") ?? [];
        return byTitle.GetValueOrDefault(title) ?? byTitle[GameNames.Tandrel];
    }
}
