/*
 * Calls Launcher.Run inside the test process with a tiny game, Probe, and judges the run by its
 * exit code, the captured console text and the files it leaves. The constructor resets Loop and
 * redirects the console; Play writes a script file and passes it to Run, which puts the test's own
 * data folder in front of the arguments. Dispose undoes this. The console, the current directory,
 * Loop and Scenes.Source belong to the whole process, so these tests must not run side by side.
 */
using Engine;
using SkiaSharp;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Desktop.Tests;

/// <summary>The program from its command line to its exit code, without a window.</summary>
public sealed class LauncherTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("launcher").FullName;
    /// <summary>
    /// The writers in place before the constructor's body redirects the console; field initialisers
    /// run first, so Dispose can put them back.
    /// </summary>
    readonly (TextWriter Out, TextWriter Error) console = (Console.Out, Console.Error);
    readonly StringWriter output = new(), errors = new();
    /// <summary>
    /// Null until Probe.Start runs, so it also shows that the launcher really started the game.
    /// </summary>
    string? dataFolder;

    public LauncherTests()
    {
        Loop.Reset();
        Console.SetOut(output);
        Console.SetError(errors);
    }

    sealed class Probe(LauncherTests test) : IGame
    {
        public string Title => "Probe";

        public void Start(string dataFolder, TimeProvider clock)
        {
            test.dataFolder = dataFolder;
            Scenes.Source = _ => scene =>
            {
                var disc = new SceneObject("disc") { new Disc() };
                // One tap hides the disc, which lets a later script step find an empty picture.
                disc.Add(new Button { Clicked = () => disc.Active = false });
                scene.Add(disc);
            };
            Scenes.Load("first");
        }
    }

    sealed class Disc : Graphic
    {
        protected override void Draw(SKCanvas canvas, SKRect bounds)
        {
            using var paint = new SKPaint { Color = SKColors.Orange };
            canvas.DrawOval(bounds, paint);
        }
    }

    /// <summary>
    /// A test's own --data comes after this one, and the expected answers rely on the later value
    /// being the one that counts.
    /// </summary>
    int Run(params string[] arguments) => Launcher.Run(["--data", folder, .. arguments], _ => new Probe(this));

    int Play(string script)
    {
        var file = Path.Combine(folder, "script.txt");
        File.WriteAllText(file, script);
        return Run("--headless", "--size", "270x480", "--script", file);
    }

    [Fact]
    public void A_script_plays_without_a_window_and_takes_pictures()
    {
        var picture = Path.Combine(folder, "pictures", "disc.png");
        Assert.Equal(0, Play($"until disc\nlist\npicture {picture}"));
        Assert.Equal("disc\t\t0,0\n", output.ToString().ReplaceLineEndings("\n"));
        Assert.Equal(Path.Combine(folder, "Probe"), dataFolder);
        using var bitmap = SKBitmap.Decode(picture);
        Assert.Equal((270, 480), (bitmap.Width, bitmap.Height));
        // (135, 240) is the middle of 270x480 and lies on the oval; (5, 5) is in a corner that the
        // oval leaves free.
        Assert.Equal(SKColors.Orange, bitmap.GetPixel(135, 240));
        Assert.Equal(Painter.Background, bitmap.GetPixel(5, 5));
    }

    [Theory]
    [InlineData("tap nobody", "nothing here is called nobody")]
    [InlineData("picture blank.png", "the picture is blank")]
    [InlineData("picture /dev/null/x.png", "The file '/dev/null' already exists.")]
    [InlineData("wait 1,5", "say how many seconds, such as 1.5")]
    public void A_failed_step_ends_the_program_with_one(string step, string why)
    {
        // Makes a relative name such as blank.png point into the temporary folder.
        Environment.CurrentDirectory = folder;
        Assert.Equal(1, Play("tap disc\n" + step));
        Assert.Equal($"script line 2, {step}: {why}\n", errors.ToString().ReplaceLineEndings("\n"));
    }

    [Theory]
    [InlineData("There is no option --fast; --help lists them", "--fast")]
    [InlineData("--title needs a value; --help shows how", "--title")]
    [InlineData("--size needs a width and a height of 100 to 8192 pixels, such as 540x960, not 540", "--size=540")]
    [InlineData("--size needs a width and a height of 100 to 8192 pixels, such as 540x960, not 99999x99999", "--headless", "--size", "99999x99999")]
    [InlineData("--data needs a folder", "--data", "")]
    [InlineData("The script /nowhere can't be read: Could not find file '/nowhere'.", "--headless", "--script", "/nowhere")]
    [InlineData("/dev/null/Probe can't be used: Could not find a part of the path '/dev/null/Probe'.", "--data", "/dev/null")]
    public void A_wrong_command_line_is_answered_in_one_line(string answer, params string[] arguments)
    {
        Assert.Equal(2, Run(arguments));
        Assert.Equal(answer + "\n", errors.ToString().ReplaceLineEndings("\n"));
    }

    [Fact]
    public void Saved_state_belongs_to_one_running_program()
    {
        var place = Directory.CreateDirectory(Path.Combine(folder, "Probe")).FullName;
        // Holding the file with FileShare.None plays the part of a running program. Once it is
        // closed the same folder can be used again, though the file itself remains.
        using (new FileStream(Path.Combine(place, "running"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
            Assert.Equal(2, Play("list"));
        Assert.StartsWith("Probe is running already", errors.ToString());
        Assert.Equal(0, Play("list"));
    }

    public void Dispose()
    {
        Console.SetOut(console.Out);
        Console.SetError(console.Error);
        // The process must leave the folder first, since Windows refuses to delete a current
        // directory.
        Environment.CurrentDirectory = AppContext.BaseDirectory;
        Directory.Delete(folder, recursive: true);
        Loop.Reset();
    }
}
