namespace Game;

/// <summary>What a level is built by. −1 leaves a value to the economy or to the length of the level's word.</summary>
public class LevelBuildParams
{
    /// <summary>The most answers that are left after some have become extra words.</summary>
    public int amountRequired = -1;

    public int common_minRequiredWordLength = -1, uncommon_minRequiredWordLength = -1, rare_minRequiredWordLength = -1, rare_maxRequiredWordLength = -1;

    /// <summary>Makes some answers extra words, so that the level stays small.</summary>
    public bool runWordRemoval;

    public bool isChallengingLevel;
    public bool calculateAvailableExtraRequired = true;
}

/// <summary>For a level around a random word.</summary>
public class DynamicLevelBuildParams : LevelBuildParams
{
    public int levelWordLength;
}

/// <summary>For a level around a given word.</summary>
public class BuildLevelBasedOnWordParams : LevelBuildParams
{
    public string levelWord = "";
    public bool includeUncommonAsRequiredWords;

    /// <summary>The least number of extra words that become answers.</summary>
    public int requiredExtraWords;
}
