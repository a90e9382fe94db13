namespace Game;

/// <summary>How levels are built, and how hard they may be.</summary>
public partial class GameEcon
{
    public int remLevelWordMax = 24;
    public int remWordRemovalPercentage = 20;
    public int finalForcedLetterLayoutLevel = 12;
    public int maxLevelEasyLetters = 15;
    public List<int> HardLevels = [];
    public bool levelSkipEnabled;
    public int difficultySettingPromptLevel = 105;
    public int difficultySettingHintDiscount = 10;

    static readonly KnobTable<GameEcon> levelKnobs = new()
    {
        { "d_s.pl", econ => ref econ.difficultySettingPromptLevel },
        { "d_s.cd_hd", econ => ref econ.difficultySettingHintDiscount },
        { "r_lwm", econ => ref econ.remLevelWordMax },
        { "r_wrp", econ => ref econ.remWordRemovalPercentage },
        { "fflll", econ => ref econ.finalForcedLetterLayoutLevel },
        { "h_d_l", (econ, levels) => econ.HardLevels = KnobLists.ValidIntegers(levels) ?? econ.HardLevels },
        { "lws", econ => ref econ.levelSkipEnabled },
        { "el_ll", econ => ref econ.maxLevelEasyLetters },
    };
}
