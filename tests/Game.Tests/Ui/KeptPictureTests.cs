/*
 * Draws each watched frame twice, all of it onto one surface and through KeptPicture onto another,
 * and fails as soon as the two differ. Watch runs the game loop with Draw as its drawing step, and
 * Play sends every frame of a script through Watch. The kept surface lives on from frame to frame,
 * so something not redrawn stays there and is found. Levels and popups serve as the pictures to
 * compare.
 */
using Engine;
using SkiaSharp;
using varnholt.Autopilot;

namespace Game.Tests;

/// <summary>The window draws only what has changed, and nobody can tell. KEPT_LEVELS plays that many levels in place of a few.</summary>
public sealed class KeptPictureTests : BoardWorld
{
    /// <summary>
    /// The surfaces have this size, and the tests open the game at the same size. Tolerance is the
    /// difference allowed for a single colour byte.
    /// </summary>
    const int Width = 270, Height = 480, Tolerance = 16;

    /// <summary>
    /// Without the variable, or when it holds no whole number, one level is played.
    /// </summary>
    static readonly int levels = int.TryParse(Environment.GetEnvironmentVariable("KEPT_LEVELS"), out var wanted) ? wanted : 1;

    readonly SKSurface all = SKSurface.Create(new SKImageInfo(Width, Height)), kept = SKSurface.Create(new SKImageInfo(Width, Height));
    readonly KeptPicture picture;

    /// <summary>
    /// Made here because a field's initialiser can't use another field of the same object.
    /// </summary>
    public KeptPictureTests() => picture = new(kept);

    void Draw()
    {
        Painter.Draw(all);
        picture.Draw();
        using SKPixmap expected = all.PeekPixels(), actual = kept.PeekPixels();
        if (FirstDifference(expected.GetPixelSpan(), actual.GetPixelSpan()) is not { } first)
            return;
        // The pixels lie row after row: number 1000 is at x 190, y 3, since 3 * 270 + 190 = 1000.
        var (x, y) = (first % Width, first / Width);
        Picture("all", all);
        Picture("kept", kept);
        // The graphics under the pixel are listed with their paths, which points to what was not
        // redrawn.
        var there = Scenes.FindAll<Graphic>().Where(graphic => graphic.Object.ContainsScreenPoint(Screen.FromWindow(new(x, y))));
        Assert.Fail($"At {x}, {y}: {actual.GetPixelColor(x, y)} in place of {expected.GetPixelColor(x, y)}. There are:\n"
            + string.Join("\n", there.Select(graphic => $"{graphic.Object.Path} {graphic.GetType().Name}")));
    }

    /// <summary>Where a row of a scaled picture is cut into two, Skia weighs a pixel's neighbours differently now and then: single ones don't count.</summary>
    static int? FirstDifference(ReadOnlySpan<byte> expected, ReadOnlySpan<byte> actual)
    {
        const int singleOnes = 20;
        var different = 0;
        // Equal bytes at the start are skipped at once, so two equal pictures never enter the
        // loop. Bytes are counted, four to a pixel, and the pixel returned is the one that holds
        // the 21st byte beyond the tolerance.
        for (var i = expected.CommonPrefixLength(actual); i < expected.Length; i++)
            if (Math.Abs(expected[i] - actual[i]) > Tolerance && ++different > singleOnes)
                return i / 4;
        return null;
    }

    void Watch(int frames)
    {
        // The step is fixed, so the game's time doesn't depend on how long the two drawings take.
        for (var i = 0; i < frames; i++)
            Loop.Frame(1 / 60.0, Draw);
    }

    void Play(params string[] steps) => new Script(new ScriptLines(steps), TextWriter.Null, GameSteps.All).Run(() => Watch(1));

    [Theory, WheelTitles]
    public void Levels_look_as_if_all_was_drawn(GameNames title)
    {
        OpenLobby(title, playerLevel: 30, Width, Height);
        Watch(30);
        Play("tap Play");
        for (var level = 0; level < levels; level++)
        {
            PassBy();
            Play("wait 1", "solve", "until Continue", "wait 1", "tap Continue");
        }
        // The way to the next level may open popups after the last Continue too. They have to be
        // gone before Escape is meant for the level.
        PassBy();
        Play("wait 1", "key Escape", "until Play");
    }

    [Theory, InlineData(GameNames.Ombrel), InlineData(GameNames.Cadrelles)]
    public void So_does_a_level_whose_end_covers_it(GameNames title)
    {
        OpenLobby(title, playerLevel: 30, Width, Height);
        Watch(30);
        Play("tap Play", "wait 3", "dismiss", "solve", "until Continue", "wait 3", "tap Continue", "wait 1");
    }

    /// <summary>What opens on the way to the next level is seen, and goes again.</summary>
    void PassBy()
    {
        // Each round waits a second and dismisses what is open. After 60 rounds without a playable
        // level the test fails and doesn't go on for ever.
        for (var seconds = 0; !CanPlay; seconds++)
        {
            Assert.True(seconds < 60, "No level follows");
            Play("wait 1", "dismiss");
        }
    }

    /// <summary>
    /// A level that runs isn't enough: no popup may be shown and the letter wheel must be within
    /// reach, or "solve" would start too early.
    /// </summary>
    static bool CanPlay => LevelFlow.IsBusy && !Popups.AreShown && AutopilotTools.IsInReach(LetterWheel.instance?.Object);

    [Fact]
    public void So_does_every_popup()
    {
        Open(Level("C|A|T", "ACT|CAT"), width: Width, height: Height);
        foreach (var type in PopupExamples.Classes)
        {
            var popup = (Popup)PopupExamples.Open(type);
            // 15 frames while it opens and 15 more after Close, so that both movements are
            // compared and not just the popup at rest.
            Watch(15);
            popup.Close();
            Watch(15);
        }
    }
}
