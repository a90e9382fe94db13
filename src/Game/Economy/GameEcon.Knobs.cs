using static Game.KnobRule;

namespace Game;

/// <summary>Which settings of the server set what here. Each table stands with its values, in the folder of what they are for.</summary>
public partial class GameEcon
{
    /// <summary>The knob "word_gameplay".</summary>
    internal static KnobTable<GameEcon>[] WordGameplayKnobs => [ownKnobs, hintKnobs, extraWordKnobs, levelKnobs, dailyKnobs, adKnobs, storeKnobs, socialKnobs, alphabetKnobs, wordIQKnobs, categoryKnobs, goldenKnobs, libraryKnobs, petKnobs];

    /// <summary>The knob "gameplay".</summary>
    internal static readonly KnobTable<GameEcon> GameplayKnobs = new()
    {
        { "c_m.c_s", _ => ref LeaguesEconomy.MultiplierCostScale, Positive },
        { "c_m.m_io", (_, options) => LeaguesEconomy.UpdateMultiplierOptions(options) },
    };
}
