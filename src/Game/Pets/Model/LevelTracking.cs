using Game;

namespace Pets;

/// <summary>What pets had to do with the level being played, for analytics and the level's card.</summary>
public sealed class LevelTracking() : PetsRecord("tdlpet_level")
{
    /// <summary>A tile that came because of the pet that brings more of them, and whether the player got it.</summary>
    public bool HasBonusAlphabetTile, GainedBonusAlphabetTile;

    /// <summary>A tile or piece travelled along a word, and whether a pet saved it.</summary>
    public bool HasMovingObject, TriggeredMovingObjectSecondChance;

    public int PotionsEarned;

    /// <summary>Letters that pets have promised and the player hasn't seen yet.</summary>
    public int LettersDue;

    protected override Dictionary<string, object> Write() => new()
    {
        ["has_alphabet_tile"] = HasBonusAlphabetTile,
        ["gained_alphabet_tile"] = GainedBonusAlphabetTile,
        ["has_moving_object"] = HasMovingObject,
        ["triggered_moving_object_second_chance"] = TriggeredMovingObjectSecondChance,
        ["potions"] = PotionsEarned,
        ["letters"] = LettersDue,
    };

    protected override void Read(JsonDictionary stored)
    {
        HasBonusAlphabetTile = stored.getBool("has_alphabet_tile");
        GainedBonusAlphabetTile = stored.getBool("gained_alphabet_tile");
        HasMovingObject = stored.getBool("has_moving_object");
        TriggeredMovingObjectSecondChance = stored.getBool("triggered_moving_object_second_chance");
        PotionsEarned = Count(stored, "potions", 0);
        LettersDue = Count(stored, "letters", 0);
    }
}
