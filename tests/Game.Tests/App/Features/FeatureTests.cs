/*
 * Plays small levels with features that note each call, then compares the notes. Witness writes to
 * the list told, Breaking inherits from it but throws in three places, and Resting is switched
 * off. The swipes act as the player, and the frames after them let the level finish before the
 * notes are read.
 */
namespace Game.Tests;

/// <summary>Features take part in a level in a fixed order, and none can silence another.</summary>
public sealed class FeatureTests : BoardWorld
{
    /// <summary>
    /// One list for all witnesses, so it shows the order across features too. It is static and
    /// outlives a test, hence the clearing in the constructor.
    /// </summary>
    static readonly List<string> told = [];

    public FeatureTests() => told.Clear();

    class Witness : Feature
    {
        /// <summary>
        /// Kept twice under one name: the test reads it back from Preferences as a number and from
        /// the encoded player as text.
        /// </summary>
        [SoftSaved("witness_words"), HardSaved("witness_words")] public int Words;

        public override int? OwnRow => 1;
        public override void OnBoardLoaded(GameLevel level) => told.Add("board");
        public override void OnLevelBegun(PlayedLevel level) => told.Add("begun");
        public override void OnWrongWord(string word) => told.Add("wrong " + word);
        public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked) => told.Add(isComplete ? "described" : "announced");
        /// <summary>
        /// Reads the level during the call, so a 9 after starting at 8 shows that the player has
        /// already moved up.
        /// </summary>
        public override void OnLevelCompleted(PlayedLevel level) => told.Add($"completed, now {App.Player.level}");

        public override void OnWord(string word, bool isExtra, bool byHints)
        {
            told.Add((isExtra ? "extra " : "answer ") + word);
            Words++;
            Save();
        }
    }

    sealed class Breaking : Witness
    {
        public override int? OwnRow => throw new InvalidOperationException();
        public override void OnWord(string word, bool isExtra, bool byHints) => throw new InvalidOperationException();
        public override void OnLevelCompleted(PlayedLevel level) => throw new InvalidOperationException();
    }

    sealed class Resting : Witness
    {
        public override bool IsOn => false;
    }

    [Fact]
    public void A_level_is_told_in_order()
    {
        Features.Create([new Witness(), new Resting()]);
        // CTA is neither an answer nor an extra word, TAC is an extra.
        Open(Level("C|A|T", "ACT|CAT", "AT|TAC"), playerLevel: 8);
        Swipe("CTA");
        Swipe("TAC");
        Swipe("ACT");
        Assert.Equal([0], AnswerBoard.instance!.getAvailableLineIndices);
        Swipe("CAT");
        Frame(240);
        Assert.Equal(["board", "announced", "begun", "wrong CTA", "extra TAC", "answer ACT", "answer CAT", "described", "completed, now 9"], told);
        // TAC, ACT and CAT count; the wrong word doesn't.
        Assert.Equal(3, Preferences.GetInt("witness_words"));
        Assert.Equal("3", App.Player.Encode()["witness_words"]);
    }

    [Fact]
    public void A_failing_feature_stops_nobody_else()
    {
        Features.Create([new Breaking(), new Witness()]);
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 8);
        Swipe("ACT");
        Swipe("CAT");
        Frame(240);
        // Breaking inherits Describe, so "described" comes twice, while the words and the
        // completion are told by Witness alone.
        Assert.Equal(["answer ACT", "answer CAT", "described", "described", "completed, now 9"], told[^5..]);
        Assert.Equal([0], AnswerBoard.instance!.getAvailableLineIndices);
        // Two words and one completion make three, and OwnRow adds the fourth.
        Assert.Equal(4, Errors.Count(error => $"{error}".Contains(nameof(InvalidOperationException))));
        Errors.Clear();
    }
}
