/*
 * Checks which theme a title starts with, how it is swapped, and how text styles are copied,
 * compared and looked up. The constructor offers Neon and Flat, in that order. Tests change the
 * preferences or the themes before Start, which runs a frame and hands out the ThemesHandler.
 */
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class ThemeTests : TitleWorld
{
    public ThemeTests()
    {
        App.Game = GameNames.Tandrel;
        Configs.gameConfig.themesEnabled = true;
        Configs.Themes.themes = [new() { themeType = Themes.Neon }, new() { themeType = Themes.Flat }];
    }

    static ThemesHandler Start()
    {
        Frame();
        return ThemesHandler.Instance!;
    }

    [Theory]
    [InlineData(null, "Neon")]
    [InlineData("Flat", "Flat")]
    [InlineData("Linear", "Neon")]
    [InlineData("nonsense", "Neon")]
    public void The_players_choice_holds_where_the_title_has_it(string? stored, string expected)
    {
        if (stored != null)
            Preferences.SetText("chosen_theme", stored);
        // Linear isn't offered by this title and "nonsense" is no theme, so both give way to Neon,
        // the first one. The stored choice isn't erased, and falling back to Neon stores nothing.
        Assert.Equal((expected, stored != null), (Start().CurrentThemeName, Preferences.Has("chosen_theme")));
    }

    [Fact]
    public void A_title_without_looks_has_a_plain_one()
    {
        Configs.Themes.themes.Clear();
        var handler = Start();
        // With no theme the name is empty, but CurrentTheme still has settings that can be read
        // without a null check.
        Assert.Equal(("", SKColors.White), (handler.CurrentThemeName, handler.CurrentTheme.themeSettings.lineDragColor));
    }

    [Fact]
    public void Another_look_is_kept_and_announced_and_a_missing_one_changes_nothing()
    {
        var handler = Start();
        // Linear isn't among the title's themes: one error names it, and neither the current theme
        // nor the preferences change.
        handler.SwapTheme(Themes.Linear);
        Assert.Equal(("Neon", false), (handler.CurrentThemeName, Preferences.Has("chosen_theme")));
        Assert.Contains("Linear", Errors.Single().Text);
        Errors.Clear();

        handler.SwapTheme(Themes.Flat);
        // The frames let the swap reach the scene, whose name then ends in the new theme.
        Frame(2);
        Assert.Equal(("Flat", "Flat", "test_Flat"), (handler.CurrentThemeName, Preferences.GetText("chosen_theme"), Scenes.Active!.Name));
    }

    [Fact]
    public void A_text_style_is_taken_from_one_text_and_given_to_another()
    {
        var source = new Label { Font = new("Baloo 2", 800), Color = SKColors.Red, Size = 70, Outline = new(3, SKColors.Black) };
        var (text, themed) = (new Label { Size = 20, Shadow = new(2, 2, SKColors.Black) }, new ThemedText());
        Scenes.Create("source", source);
        Scenes.Create("text", text, themed);
        var style = new ThemeTextSettings();
        style.Populate(source);
        themed.ApplyThemeTextSettings(style);
        // Colour and outline are taken over and the shadow goes, as the source has none. The size
        // stays 20 instead of becoming 70, so a style doesn't upset the layout of a text.
        Assert.Equal((SKColors.Red, 20f, source.Outline, null), (text.Color, text.Size, text.Outline, text.Shadow));
        Assert.Equal(("/source", "Baloo 2_FF0000_O"), (style.usedBy.Single(), style.GetDescriptiveName("FF0000")));

        var other = new ThemeTextSettings();
        // This style is read from a text of size 20 and the first from one of size 70, and yet
        // they match.
        other.Populate(text);
        Assert.True(style.Matches(other));
    }

    [Fact]
    public void Styles_are_found_by_their_use_and_bad_entries_are_named()
    {
        var title = new ThemeTextSettings { useCaseName = "title" };
        // Three of the four entries are bad: the null, the one given no name, and the second
        // "title". They make three errors, and the first "title" is the one found.
        var table = new ThemeAssetTable { themeTextSettings = [title, null, new(), new() { useCaseName = "title" }] };
        Assert.Same(title, table.CachedTextSettings["title"]);
        Assert.Equal(3, Errors.Count);
        Errors.Clear();
    }
}
