/*
 * Shows small arrangements of texts and plates, runs a frame and compares what TextFaults.Find
 * reports with the one fault expected, or with none. The static helpers build the pieces, Screens
 * lists them with the expected words, and a single theory goes through the rows. The pieces are
 * made inside functions, so they come into being only once the World constructor has loaded a
 * scene.
 */
using SkiaSharp;

namespace Engine.Tests;

/// <summary>Texts that can't be read are found; those that only lie below or beside something aren't.</summary>
public class TextFaultTests : World
{
    /// <summary>
    /// The text also names its object. `change` sees the label before it enters the scene.
    /// </summary>
    static SceneObject Text(string text, float x = 0, float y = 0, float width = 400, Action<Label>? change = null)
    {
        var label = new Label(text);
        change?.Invoke(label);
        return new SceneObject(text) { Position = new(x, y), Size = new(width, 60), Content = { label } };
    }

    /// <summary>
    /// The parts become children of the plate, so it counts as what they stand on.
    /// </summary>
    static SceneObject Plate(float width, params SceneObject[] content)
    {
        var plate = new SceneObject("plate") { Size = new(width, 200), Content = { new Shape() } };
        foreach (var part in content)
            plate.Add(part);
        return plate;
    }

    static SceneObject Canvas(int order, SceneObject content)
    {
        var canvas = new SceneObject("canvas") { Content = { new Canvas { Order = order } } }.Fill();
        canvas.Add(content);
        return canvas;
    }

    /// <summary>
    /// Each row has a name, the beginning of the expected reason (empty for none) and the pieces.
    /// Some rows differ in one point only: a text at x = -80 is partly covered by a plate reaching
    /// from -60 to 60 in the same scene, but not at fault when that plate lies on a canvas of order
    /// 5, as a popup does. Size is judged as shown, so a scale of 0.5 counts too.
    /// </summary>
    public static TheoryData<string, string, Func<SceneObject[]>> Screens => new()
    {
        { "apart", "", () => [Text("hello"), Text("world", y: 100)] },
        { "on a plate over another text", "", () => [Text("hello"), Plate(500, Text("world"))] },
        { "faded out", "", () => [Text("hello"), new SceneObject("group") { Content = { new OpacityGroup { Alpha = 0 }, Text("world") } }] },
        { "shortened", "is cut", () => [Text("hello world and everybody in it", width: 200, change: label => label.MaxLines = 1)] },
        { "small", "is too small", () => [Text("hello", change: label => label.Size = 24)] },
        { "shrunk", "is too small", () => [new SceneObject("shrunk") { Scale = new(0.5f), Content = { Text("hello") } }] },
        { "beyond the edge", "comes too near to the screen's edge", () => [Text("hello", x: 530)] },
        { "wider than its plate", "is larger than what it stands on", () => [Plate(60, Text("hello"))] },
        { "longer than its field", "", () => [new SceneObject("field") { Size = new(100, 60), Content = { new Shape(), new TextInput { Text = "hello world" } } }] },
        { "through another", "overlaps \"world\"", () => [Text("hello"), Text("world", y: 10)] },
        { "half below a plate", "is partly covered by /plate", () => [Text("hello", x: -80), Plate(120)] },
        { "below its own plate", "lies below its own plate", () => [new SceneObject("text") { Size = new(400, 60), Content = { new Label("hello"), new Shape() } }] },
        { "half below a popup", "", () => [Text("hello", x: -80), Canvas(5, Plate(120))] },
        { "through a translucent popup", "overlaps \"world\"", () => [Text("hello"), Canvas(5, Text("world", y: 10))] },
    };

    [Theory, MemberData(nameof(Screens))]
    public void Unreadable_texts_are_found(string name, string fault, Func<SceneObject[]> screen)
    {
        // The order of the pieces matters: a later one lies above an earlier one.
        foreach (var shown in screen())
            Scenes.Active!.Add(shown);
        Frame();
        var found = TextFaults.Find();
        // Where a fault is expected there must be exactly one, so two texts that run through each
        // other are reported once, not once for each.
        if (fault.Length == 0)
            Assert.True(found.Count == 0, $"{name}: {string.Join(", ", found)}");
        else
            Assert.StartsWith(fault, Assert.Single(found).Why);
    }
}
