/*
 * Builds a card with a heading and four pages, where the strings given to Page are little maps of
 * a board. Page walks such a map, lets Tile draw a cushion, crate, web, balloon or letter for a
 * sign, and sets the pet on the first column. The pages start out inactive, and OnCreated turns to
 * the first once the view exists.
 */
using Animals;
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>The rules on a few pages, each with a picture of what the board is made of.</summary>
public sealed class FerrixHowToPlay : Popup
{
    const float Width = 760, PictureHeight = 470, TextHeight = 190, SmallPet = 114, LargePet = 190;

    static readonly Vector2 cushion = new(150, 129);

    readonly PageDisplay pages = new() { refreshOnEnable = false };

    protected override SceneObject View() => Card(Width + 2 * CardPadding,
        Heading().Localize("how_to_play_upper", "HOW TO PLAY", isTitle: true),
        PageDisplay.View(pages,
            Page("how_to_pets_word", "Tap letters anywhere on the board to spell a word. Their cushions go.", PellixType.Corgie, "C..", ".A.", "..T"),
            Page("how_to_pets_home", "A pet with no cushion left below it comes home. Bring all of them home!", PellixType.Bunny, " ..", " .."),
            Page("how_to_pets_crates", "Words beside crates and webs clear them away.", PellixType.Frog, "O#.", "W*L"),
            Page("how_to_pets_balloon", "A balloon with nothing on it floats away, and takes the pet along.", PellixType.Hamster, "^..", "...")),
        Closer(Close));

    protected override void OnCreated() => pages.SetToPage(0, force: true);

    /// <param name="pet">Sits on the first column.</param>
    /// <param name="rows">From above: letters that are chosen, plain cushions, # for a crate, * for a web and ^ for a balloon.</param>
    static SceneObject Page(string key, string text, PellixType pet, params string[] rows)
    {
        var picture = Box("picture", Width, PictureHeight);
        picture.Add(new Shape { Fill = new(Palette.Hex("#FFD04F"), Palette.Hex("#FFF1B4")), Radius = 44, Touchable = false });
        // The lower edge of the bottom row, counted from the middle of the picture: 24 - 235 =
        // -211.
        const float floor = 24 - PictureHeight / 2;
        // Rows are written from above while y grows upward, so the index is turned round: of three
        // rows, row 0 stands 2.5 cushion heights above the floor. Column 1 is the middle, which
        // puts three signs at x -150, 0 and 150.
        for (var row = 0; row < rows.Length; row++)
            foreach (var (column, sign) in rows[row].Index())
                if (sign != ' ')
                    picture.Add(Tile(sign).At((column - 1) * cushion.X, floor + (rows.Length - row - 0.5f) * cushion.Y));
        var sitting = new SceneObject("pet") { Pivot = new(0.5f, 0), Content = { new PetFigure(FerrixShelterController.GetPet(pet)) { Touchable = false } } };
        sitting.Size = new(rows.Length > 2 ? SmallPet : LargePet);
        // The feet rest on as many cushions as the first column holds. Three filled rows give -221
        // + 3 * 129 = 166, and a blank first column leaves the pet on the ground at -221. A row
        // must have at least one sign, since its first is read.
        picture.Add(sitting.At(-cushion.X, floor - 10 + rows.Count(row => row[0] != ' ') * cushion.Y, Anchors.Center));
        var sentence = Paragraph(size: 48).Localize(key, text);
        sentence.Object.Size = new(Width, TextHeight);
        return new SceneObject(key) { Active = false, Content = { new Column { Spacing = 24 }, picture, sentence } };
    }

    static SceneObject Tile(char sign)
    {
        // A web sign falls through to the plain cushion, because the web is laid over it further
        // down.
        var face = sign switch { '#' => "crate", '^' => "cushion-balloon", _ when char.IsLetter(sign) => "cushion-chosen", _ => "cushion" };
        var tile = new SceneObject("tile") { Pictures.Image(face) };
        tile.Size = cushion * 1.2f;
        if (sign == '^')
        {
            var balloon = new SceneObject("balloon") { Pictures.Image("balloon") };
            balloon.Size = new(76, 120);
            tile.Add(balloon.At(50, 62));
        }
        if (sign == '*')
            tile.Add(new SceneObject("web") { Pictures.Image("web") }.Fill());
        if (char.IsLetter(sign))
            tile.Add(Heading($"{sign}", 84, SkiaSharp.SKColors.White, "letter"));
        return tile;
    }
}
