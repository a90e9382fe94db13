namespace Game.Tests;

public sealed class DefinitionTests : BoardWorld
{
    readonly string folder = Directory.CreateTempSubdirectory("definitions").FullName;

    [Fact]
    public void Meanings_are_kept_a_line_for_each_word_and_damaged_lines_passed_over()
    {
        Engine.Preferences.Open(folder);
        var file = new DefinitionFile();
        file.Add(new("ANT", "noun", "a small insect: it lives in colonies"));
        file.Add(new("BAT", "noun", "a flying mammal"));
        file.Add(new("ANT", "noun", "something else"));
        var path = Path.Combine(folder, "Definitions.def");
        Assert.Equal(["", "ANT", "BAT"], File.ReadAllLines(path).Select(line => line.Split(':')[0]));

        File.AppendAllText(path, "\nno colon\nCAT:{\"loo\nDOG:[1]");
        var again = new DefinitionFile();
        Assert.Equal("a small insect: it lives in colonies", again.Find("ant")?.Text);
        Assert.Null(again.Find("CAT"));
        Assert.Null(again.Find("DOG"));
    }

    [Fact]
    public void A_tap_on_a_found_word_tells_what_it_means_without_a_server()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        Board.CheckAnswer("CAT");
        Frame(60);
        Row("CAT").cells[0].Get<Engine.Button>()!.Click();
        for (var i = 0; i < 500 && Text.Length == 0; i++)
        {
            Thread.Sleep(5);
            Frame();
        }
        Assert.Contains("purrs", Text);
        Assert.Equal(1, App.Player.Properties.LifetimeDefinitionsViewed);
    }

    static string Text => Engine.Elements.FindVisible("definition")?.Get<Engine.Label>()?.Text ?? "";

    public override void Dispose()
    {
        Engine.Preferences.Close();
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }
}
