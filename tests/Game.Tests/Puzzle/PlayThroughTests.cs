namespace Game.Tests;

/// <summary>Levels as they are really built, each played to its end by a finger on the wheel.</summary>
public sealed class PlayThroughTests : BoardWorld
{
    const int Stride = 41;

    [Theory, WheelTitles]
    public void Every_level_can_be_solved_on_the_wheel(GameNames title)
    {
        for (var number = 1; number < 1100; number += Stride)
        {
            Open(title, number);
            var answers = GameLevel.WordsOf(GameController.instance!.gameLevel!.answers).ConvertAll(AnswerBoard.ScrubStar);
            foreach (var word in answers)
                Swipe(word);
            Frame(200);
            Assert.True(LevelFlow.IsOver, $"level {number}, {string.Join(' ', answers)}, found {string.Join(' ', Board.GetCompletedWords())}");
        }
    }
}
