namespace Game;

public static partial class Look
{
    /// <summary>A field for a line that the player types.</summary>
    /// <param name="typed">Told the text after every change.</param>
    public static TextInput Entry(string name, string placeholder, Action<string> typed, int longest = 100, float width = 720)
    {
        var input = new TextInput { Placeholder = placeholder, MaxLength = longest, Padding = 36, Changed = typed, Label = { Font = Body, Size = 50, Color = Palette.Ink } };
        new SceneObject(name) { new Shape { Fill = Palette.Mist, Radius = 36, Outline = new(4, Palette.MistEdge) }, input }.Size = new(width, 116);
        return input;
    }
}
