/*
 * Checks that a label with a LocalizeText shows the text of the current language and changes as
 * soon as that language does. The constructor sets up a title, a theme and a scene with the table
 * of languages; Show then puts a label beside its LocalizeText and runs a frame before anything is
 * read.
 */
using Engine;

namespace Game.Tests;

public sealed class LocalizedTextTests : TitleWorld
{
    /// <summary>
    /// French has an empty table, so a key finds nothing there and the label's own text has to
    /// serve.
    /// </summary>
    readonly Localization localization = new()
    {
        languages = [new("en", "settings=SETTINGS\nof=Level {0} of {1}\nbook=Book"), new("es", "settings=AJUSTES\nof=Nivel {0} de {1}\nbook=Libro"), new("fr", "")],
        startingLanguage = "en",
    };

    public LocalizedTextTests()
    {
        App.Game = GameNames.Tandrel;
        Configs.Themes.themes = [new() { themeType = Themes.Skeuomorphic }];
        Scenes.Create("languages", localization);
    }

    static Label Show(string own, LocalizeText localized)
    {
        var label = new Label(own);
        Scenes.Create("label", label, localized);
        Frame();
        return label;
    }

    [Fact]
    public void A_label_follows_the_language_and_keeps_its_own_text_where_there_is_no_other()
    {
        var label = Show("Settings", new() { key = "settings", isTitle = true });
        var shown = new List<string> { label.Text };
        foreach (var language in new[] { "es", "fr", "fr", "en" })
        {
            localization.currentLanguage = language;
            shown.Add(label.Text);
        }
        // The bullets come with isTitle. They also surround the fallback text, and setting French
        // twice doesn't double them.
        Assert.Equal(["•SETTINGS•", "•AJUSTES•", "•Settings•", "•Settings•", "•SETTINGS•"], shown);
    }

    [Fact]
    public void Parameters_fill_the_text_and_may_be_texts_themselves()
    {
        // "3" is no key and fills {0} as it is, while "book" is looked up and fills {1} with Book
        // or Libro.
        var label = Show("", new() { key = "of", keyParams = ["3", "book"], localizeKeyParams = true });
        Assert.Equal("Level 3 of Book", label.Text);
        localization.currentLanguage = "es";
        Assert.Equal("Nivel 3 de Libro", label.Text);
    }
}
