using System.Collections;

namespace Game;

/// <summary>Tells what a word means, in English. What was once looked up is known from then on.</summary>
public sealed class DefinitionManager : Feature
{
    const string Explained = "defFtuxSeen", English = "en";

    /// <summary>Letters of the meanings and words that the end of a level has room for, or that are worth it.</summary>
    const int ShortMeaning = 70, ShortestTold = 5;

    DefinitionFile? file;
    WordMeaning? ofLevel;

    public static DefinitionManager? Instance => Features.Get<DefinitionManager>();

    public override void SetExplained(bool isExplained) => SecretPreferences.SetBool(Explained, isExplained);

    /// <summary>There are no meanings in other languages.</summary>
    public static bool IsKnownLanguage => App.Meta.GetCurrentLanguage() == English;

    public static void ShowHint() =>
        GameplayMessage.instance?.ShowMessage(Localization.Localize("tap_any_word_definition", "Tap any word to view\nits definition!"));

    /// <summary>With the first answer found at a level that knows the feature, once for each install.</summary>
    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        var from = App.getGameEcon.definitionTutorialLevel;
        if (isExtra || from < 1 || App.Player.level < from || !IsKnownLanguage || SecretPreferences.GetBool(Explained))
            return;
        ShowHint();
        SetExplained(true);
    }

    /// <summary>Looks up the word around which the level was made, so that its end can tell the meaning.</summary>
    public override void OnLevelBegun(PlayedLevel level)
    {
        if (IsKnownLanguage && level is GameLevel { OwnWord: { Length: >= ShortestTold } word })
            ServerController.Instance?.GetWordDefinition(word, answer => ofLevel = WordMeaning.Read(answer["definition"]), null);
    }

    public override string? Remark => PlayMode.IsNormal && LevelFlow.Current is GameLevel level && ofLevel is { Text.Length: <= ShortMeaning } told && told.Word == level.OwnWord ? $"{told.Explained}: {told.Text}" : null;

    public void Explain(string word)
    {
        if (!IsKnownLanguage)
            return;
        App.Player.Properties.LifetimeDefinitionsViewed++;
        file ??= new();
        var card = Popups.Open(new DisplayWordDefinition { Word = word });
        if (file.Find(word) is { } known)
            card.Show(known);
        else if (ServerController.Instance is { } server)
            server.GetWordDefinition(word, answer => Learn(answer, card), _ => card.Fail());
        else
            card.Fail();
    }

    /// <summary>A late answer is kept too, though nobody looks any more.</summary>
    void Learn(IDictionary answer, DisplayWordDefinition card)
    {
        if (WordMeaning.Read(answer["definition"]) is { } meaning)
        {
            file!.Add(meaning);
            card.Show(meaning);
        }
        else
            card.Fail();
    }
}
