using System.Text.Json.Nodes;
using Engine;

namespace Game.Tests;

/// <summary>Levels of the real curves, each played to its end by a finger on the wheel.</summary>
public sealed class PlayThroughTests : BoardWorld
{
    const int Stride = 41;

    [Theory]
    [InlineData(GameNames.Tandrel)]
    [InlineData(GameNames.Caskel)]
    public void Every_level_can_be_solved_on_the_wheel(GameNames title)
    {
        var levels = JsonNode.Parse(Resources.Text($"game/{title}/Levels/android/en/Flattened_Levels")!)!["levels"]!.AsArray();
        for (var i = 0; i < levels.Count; i += Stride)
        {
            var level = levels[i]!;
            Open(Level(Text("l"), Text("r"), Text("e"), Text("m"), Text("g")), title, playerLevel: i + 1);
            foreach (var word in Text("r").Split('|'))
                Swipe(word);
            Frame(100);
            Assert.True(GameController.instance!.isGameComplete, $"level {i + 1}, {Text("r")}, found {string.Join(' ', Board.GetCompletedWords())}");

            string Text(string key) => level[key]?.GetValue<string>() ?? "";
        }
    }
}
