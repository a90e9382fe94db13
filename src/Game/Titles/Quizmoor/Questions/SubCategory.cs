/*
 * Lists the topics with the level that opens each and its icon, and answers lookups by name.
 * QuizmoorDataParser offers a topic only if its file is in the bank and its entry here is
 * unlocked, so a file without an entry never comes up in the draw.
 */
using Game;

namespace Quizmoor;

/// <summary>Something that players can be asked about.</summary>
/// <param name="Name">Also of its file of questions.</param>
/// <param name="UnlockLevel">The player level that opens it.</param>
/// <param name="Icon">Of the icons folder.</param>
public sealed record SubCategory(string Name, int UnlockLevel, string Icon)
{
    /// <summary>
    /// Names must match the question files exactly, capitals included, and must be unique, since a
    /// duplicate makes building byName throw. Five entries have level 0, so a new player has
    /// something to choose from.
    /// </summary>
    public static readonly IReadOnlyList<SubCategory> All =
    [
        new("Animals", 0, "paw"), new("Food", 0, "burger"), new("Brands", 2, "bag"), new("Birds", 5, "parrot"), new("World Geography", 12, "globe"),
        new("Capital Cities", 19, "capital"), new("Biology", 26, "dna"), new("Travel", 33, "backpack"), new("Pets", 40, "cat"), new("Landmarks", 47, "statue"),
        new("World History", 54, "scroll"), new("Literature", 61, "books"), new("Poetry", 68, "feather"), new("Technology", 75, "laptop"),
        new("Mythology", 82, "landmark"), new("Science", 89, "science"), new("Art", 96, "art"), new("Oceans", 103, "whale"), new("Chemistry", 110, "chemistry"),
        new("U.S. History", 117, "eagle"), new("Earth", 125, "volcano"), new("U.S. Geography", 131, "map"), new("Wine", 145, "wine"),
        new("Basketball", 0, "basketball"), new("Baseball", 0, "baseball"), new("Football", 3, "football"), new("Auto Racing", 9, "race-car"),
        new("Hockey", 18, "hockey"), new("Golf", 27, "golf"), new("Tennis", 36, "tennis"), new("Olympics", 42, "medal-gold"), new("Soccer", 45, "soccer"),
        new("Boxing", 65, "boxing"), new("Cricket", 74, "cricket"), new("College Sports", 83, "graduation"),
        new("Animated Movies", 0, "rainbow"), new("Fairy Tales", 1, "fairy-tale"), new("Celebrities", 7, "star-struck"), new("Pop Music", 16, "microphone"),
        new("Movies 90s", 25, "film"), new("TV 10s", 34, "television"), new("Music 10s", 43, "headphones"), new("Movies 10s", 52, "popcorn"),
        new("Reality TV", 62, "camera"), new("Plays & Musicals", 70, "theatre"), new("Country Music", 79, "guitar"), new("TV 90s", 88, "radio"),
        new("Sitcoms", 97, "laugh"), new("Awards", 106, "trophy"), new("Rock Music", 115, "drum"), new("Video Games", 124, "gamepad"),
        new("Music R&B", 133, "piano"), new("Music 00s", 142, "musical-notes"), new("Music 90s", 151, "trumpet"), new("Movies 00s", 160, "video"),
        new("Hip Hop", 169, "speaker"), new("Action Movies", 178, "fire"), new("TV 00s", 187, "couch"), new("Foreign Films", 196, "passport"),
    ];

    /// <summary>
    /// Has to stay below All: static fields are set in the order they are written, and All would
    /// still be null here.
    /// </summary>
    static readonly Dictionary<string, SubCategory> byName = All.ToDictionary(one => one.Name);

    public static SubCategory? Named(string name) => byName.GetValueOrDefault(name);

    /// <summary>
    /// Names without an entry, such as QuizmoorDataParser.QuestionOfTheDay, get the question mark.
    /// </summary>
    public static string IconOf(string name) => Named(name)?.Icon ?? "question-mark";

    /// <summary>
    /// Read afresh at each call, so a topic opens as soon as the level is reached: Birds is closed
    /// at 4 and open at 5.
    /// </summary>
    public bool IsUnlocked => UnlockLevel <= App.Meta.PlayerLevel;
}
