/*
 * Edits one column record through two text fields, a pet switch and a delete button. Input goes
 * through SetLetters or SetHeight, which check it and write it straight into Record, and Take then
 * shows the outcome by colour and refreshed text. There is no way to cancel: OK, the closer and
 * the back key all lead to Finish, which keeps the changes. Finish also recounts the level's pets
 * and restarts the board in edit mode, so that it is built from the changed data.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>Changes one column of the level in the editor. What can't be is refused with a red flash.</summary>
public sealed class FerrixLEColInformation : Popup
{
    public const int Highest = 11;

    public required ColData Record { get; init; }

    readonly Label myText = Paragraph("", 40, name: "ColumnInfo");
    TextInput letters = null!, height = null!;

    public static FerrixLEColInformation Example() => new() { Record = new(0, new Dictionary<string, object> { ["mch"] = 4 }) };

    protected override SceneObject View()
    {
        letters = Entry("InitialLetters", "random letters", _ => { }, Highest + 1);
        height = Entry("MaxLetters", "height", _ => { }, 2);
        letters.Text = Record.letters ?? "";
        height.Text = $"{Record.maxHeight}";
        // SetLetters runs first, as an argument, so by the time Take refreshes the text the record
        // already holds the accepted value.
        letters.Ended = text => Take(letters, text, SetLetters(Record, text));
        height.Ended = text => Take(height, text, SetHeight(Record, text));
        ShowInformation();
        return Card(880,
            Heading($"COLUMN {Record.Id + 1}", 70),
            myText,
            letters,
            height,
            Push("HasPet", "PET", Tone.Calm, TogglePet, 360, 120),
            Push("DeleteCol", "DELETE", Tone.Danger, Delete, 360, 120),
            Ok(Finish),
            Closer(Finish));
    }

    protected internal override void OnBackKey() => Finish();

    /// <summary>Letters, with a dash for each that is to be drawn by chance. The column becomes as high.</summary>
    public static bool SetLetters(ColData record, string text)
    {
        // Empty text passes, as All is true for no signs; twelve signs are refused whole, not cut.
        if (text.Length > Highest || !text.All(sign => Letters.IsLetter(sign) || sign == ColData.NoLetter))
            return false;
        // Empty text clears the letters to null and leaves the height alone. Three signs, dashes
        // included, set the height to 3.
        record.letters = text.Length > 0 ? text.ToLowerInvariant() : null;
        if (text.Length > 0)
            record.SetHeight(text.Length);
        return true;
    }

    /// <summary>From 1 to 11.</summary>
    public static bool SetHeight(ColData record, string text)
    {
        // Refuses "0", "12" and anything that is not a whole number, and leaves the record as it
        // was.
        if (!int.TryParse(text, out var tiles) || tiles is < 1 or > Highest)
            return false;
        record.SetHeight(tiles);
        return true;
    }

    void Take(TextInput input, string text, bool isAccepted)
    {
        if (input.Object.Get<Shape>() is { } face)
            new Sequence().Append(face.ColorTo(isAccepted ? Palette.Green : Tone.Danger.Edge, 0.1f)).Append(face.ColorTo(SKColors.White, 0.2f)).On(this);
        ShowInformation();
    }

    void ShowInformation()
    {
        // After a refusal this puts the record's height back into the field.
        height?.Text = $"{Record.maxHeight}";
        myText.Text = $"character to add a random letter is {ColData.NoLetter}\nmax letters: {Record.maxHeight}\ninitial letters: {Record.letters}\ninitial pet? : {Record.initialPet}";
    }

    void TogglePet()
    {
        Record.initialPet = !Record.initialPet;
        ShowInformation();
    }

    void Delete()
    {
        // Removal comes before Finish, so that the recount of pets there no longer includes this
        // column.
        PellixLevelEditor.DeleteCol(Record);
        Finish();
    }

    /// <summary>The board shows what was changed.</summary>
    void Finish()
    {
        // Keeps a second tap or back key during closing from restarting the board again.
        if (IsClosing)
            return;
        // Takes over letters that were typed but not yet confirmed. It has to happen before the
        // switch to edit mode, which builds the board from a copy of the level.
        letters.Ended?.Invoke(letters.Text);
        Close();
        // The total is derived from the columns' flags, so it must be counted again after
        // TogglePet or Delete.
        if (PellixLevelEditor.curData is { } level)
            level.totalInitialPets = level.colData.Count(column => column.initialPet);
        PellixLevelEditor.SwitchToEditMode();
    }
}
