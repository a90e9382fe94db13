/*
 * Shows numbered pictures in a grid and reports the one tapped. The caller supplies the count, a
 * function that gives the picture for an id, and the action that receives the choice; ids run from
 * 0 to Count - 1.
 */
using static Game.Look;

namespace Game;

/// <summary>Pictures to choose one from.</summary>
public sealed class ChoosePicturePopup : Popup
{
    const int Columns = 5;
    const float Size = 146;

    public required string Title;
    public required int Count;
    public required Func<int, Sprite?> Picture;
    public required Action<int> Chosen;
    /// <summary>
    /// The default matches no id, so no picture is highlighted and any tap counts as a change.
    /// </summary>
    public int Current = -1;

    public static ChoosePicturePopup Example() => new() { Title = "YOUR PICTURE", Count = Avatars.Members, Picture = Avatars.OfMember, Chosen = _ => { } };

    protected override SceneObject View()
    {
        var grid = new SceneObject("pictures") { new Grid { CellSize = new(Size), Spacing = new(16), Columns = Columns } };
        for (var i = 0; i < Count; i++)
        {
            // Each button needs its own copy: the loop shares one i, which equals Count by the
            // time of a tap.
            var id = i;
            var choice = new SceneObject($"Avatar_{id}") { new Shape { Fill = id == Current ? Palette.Accent : Palette.Mist, Radius = 36 }, new PushButton { Clicked = () => Choose(id) }, new ButtonSound() };
            choice.Add(new SceneObject("picture") { new Image(Picture(id)) { Fit = ImageFit.Contain, Touchable = false } }.Fill(12, 12, 12, 12));
            grid.Add(choice);
        }
        return Card(940, Heading(Title, 70).Object, grid, Closer(Close));
    }

    void Choose(int id)
    {
        // Tapping the present picture only closes the popup, without calling Chosen.
        if (id != Current)
            Chosen(id);
        Close();
    }
}
