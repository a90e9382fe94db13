using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game.Tests;

/// <summary>The game scene of a title with a level of the test's own, and a finger for its wheel.</summary>
public abstract class BoardWorld : GameWorld
{
    /// <summary>Where pictures go; none are taken when it isn't set.</summary>
    static readonly string? pictures = Environment.GetEnvironmentVariable("PICTURES");

    protected static AnswerBoard Board => AnswerBoard.instance!;
    protected static AnswerRow Row(string answer) => Board.getLines.Single(line => line.answer == answer);

    /// <summary>Levels as they stand in a level file.</summary>
    protected static GameLevel Level(string letters, string answers, string extraWords = "", string coords = "", string gridSize = "") =>
        new() { word = letters, answers = answers, extraWords = extraWords, coords = coords, gridSize = gridSize };

    protected void Open(GameLevel level, GameNames title = GameNames.Tandrel, int playerLevel = 20, int width = 1080, int height = 1920)
    {
        Prepare(title, playerLevel, width, height);
        level.playerLevel = playerLevel;
        PlayingLevel.SetLevel(GameplayMode.NormalProgression, level, null, skipSaving: true);
        OpenLevel();
    }

    /// <summary>The level that players meet there.</summary>
    protected static void Open(GameNames title, int playerLevel)
    {
        Prepare(title, playerLevel, 1080, 1920);
        OpenLevel();
    }

    static void OpenLevel()
    {
        Scenes.Load("Game");
        Frame(90);
        CloseOffers();
    }

    /// <summary>What features open over a level that begins.</summary>
    protected static void CloseOffers()
    {
        if (TutorialManager.IsShowing || !Popups.AreShown)
            return;
        Popups.CloseAll();
        Frame(30);
    }

    /// <param name="isGreeted">What is due on arrival stays open.</param>
    protected static void OpenLobby(GameNames title = GameNames.Tandrel, int playerLevel = 20, int width = 1080, int height = 1920, bool isGreeted = false)
    {
        Prepare(title, playerLevel, width, height);
        Scenes.Load("LaunchScene");
        Frame(120);
        if (!isGreeted)
            CloseOffers();
    }

    static void Prepare(GameNames title, int playerLevel, int width, int height)
    {
        Screen.Resize(width, height);
        if (App.Game != title || !Scenes.Find<WordApp>().Exists())
            Start(title);
        App.Player.level = playerLevel;
        // Someone who needs no demonstrations and has seen a letter tile.
        App.Player.Properties.ab_nextLevel = Math.Max(1, App.Player.Properties.ab_nextLevel);
        App.Player.Properties.LifetimeHints = App.Player.Properties.LifetimeHintPickers = 1;
        App.Player.SaveState();
    }

    /// <summary>The program ends and comes back to the level.</summary>
    protected static void Restart()
    {
        var title = App.Game;
        Loop.Reset();
        App.Forget();
        Start(title);
        Scenes.Load("Game");
        Frame(90);
    }

    static void Start(GameNames title)
    {
        App.Game = title;
        Scenes.Source = TitleScenes.Find;
        Scenes.Kept.Add(Title.Running.CreateApp());
        Frame(2);
    }

    /// <summary>With a finger that reaches it, and the time to see what comes of it.</summary>
    protected static void Tap(string name)
    {
        if (Elements.WhyOutOfReach(name, out var spot) is { } trouble)
            throw new InvalidOperationException(trouble);
        Pointer.Press(Screen.ToWindow(spot));
        Frame();
        Pointer.Release(Screen.ToWindow(spot));
        Frame(60);
    }

    /// <summary>On from the end of a level; after a chapter book the first of the next books is chosen.</summary>
    protected static void Continue()
    {
        Elements.FindVisible("Continue")!.Get<Button>()!.Click();
        Frame(40);
        Elements.FindVisible("Choice1")?.Get<Button>()!.Click();
    }

    protected static void PressBack()
    {
        Keys.Press(new(Key.Escape));
        Frame();
        Keys.Release(Key.Escape);
        Frame(60);
    }

    /// <summary>Through the letters and up again; returns in the frame of the release.</summary>
    protected static void Swipe(string word)
    {
        Drag(word);
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame();
    }

    /// <summary>Leaves the finger on the last letter.</summary>
    protected static void Drag(string word)
    {
        var path = LetterWheel.instance!.PathOf(word) ?? throw new InvalidOperationException($"{word} can't be swiped");
        Pointer.Press(Screen.ToWindow(path[0]));
        Frame();
        foreach (var point in path.Skip(1))
            Move(point);
    }

    protected static void Move(Vector2 to)
    {
        const int frames = 6;
        var from = Pointer.Position;
        for (var i = 1; i <= frames; i++)
        {
            Pointer.Move(Screen.ToWindow(Vector2.Lerp(from, to, i / (float)frames)));
            Frame();
        }
    }

    protected static void Picture(string name)
    {
        if (string.IsNullOrEmpty(pictures))
            return;
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y));
        Painter.Draw(surface);
        Picture(name, surface);
    }

    protected static void Picture(string name, SKSurface surface)
    {
        if (string.IsNullOrEmpty(pictures))
            return;
        Directory.CreateDirectory(pictures);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(Path.Combine(pictures, name + ".png"));
        png.SaveTo(file);
    }
}
