/*
 * Builds the level editor's buttons and fits them to the board each time a level has been created
 * on it. View makes the parts once and connects them to PellixLevelEditor, which holds the level
 * being changed and the current mode. OnStarted subscribes BuildUI to the board, and from then on
 * BuildUI decides what is shown, replaces the pencils and refreshes the texts. A pencil opens the
 * popup for the matching column record in curData, so edits there reach the same data that
 * SaveLevel writes.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>The tools of the level editor around the board: a pencil below each column, and above the level's number and what to do with it.</summary>
public sealed class FerrixLevelEditorUI : Component
{
    const float ButtonHeight = 96, PencilDrop = 70;

    readonly List<SceneObject> colButtons = [];
    readonly Label petsRequired = Paragraph("", 38, name: "PetsRequired");
    readonly SceneObject editing = new("EditMode") { new Column { Spacing = 16 } };
    SceneObject add = null!, save = null!, reset = null!, differences = null!, back = null!;
    TextInput chooseLevel = null!;

    /// <summary>
    /// Needs a board to exist already when OnStarted runs, as the subscription goes through it.
    /// </summary>
    static FerrixGameUIController Board => FerrixGameUIController.Instance!;

    public static SceneObject View()
    {
        var editor = new FerrixLevelEditorUI();
        editor.chooseLevel = Entry("ChooseLevel", "", _ => { }, 5, 200);
        editor.add = Tool("AddCol", "ADD", Tone.Quiet, PellixLevelEditor.AddCol, 180);
        editor.save = Tool("SaveLevel", "SAVE", Tone.Forward, editor.SaveLevel);
        editor.reset = Tool("ResetLevel", "RESET", Tone.Quiet, PellixLevelEditor.ResetLevelData);
        editor.differences = Tool("Differences", "CHANGES", Tone.Quiet, () => Popups.Open(new Message { Text = PellixLevelEditor.getDiff() is { Length: > 0 } text ? text : "No Difference, how did you see this..." }));
        editor.back = Tool("ReturnToEditor", "EDIT", Tone.Calm, PellixLevelEditor.SwitchToEditMode, 200);
        // The arrows read the player's level when clicked, not when built. At level 1 the left one
        // asks for level 0, which ChangeLevel ignores.
        editor.editing.Add(InRow(14,
            Tool("PreviousLevel", "−", Tone.Quiet, () => PellixLevelEditor.ChangeLevel(App.Meta.PlayerLevel - 1), 90),
            editor.chooseLevel,
            Tool("NextLevel", "+", Tone.Quiet, () => PellixLevelEditor.ChangeLevel(App.Meta.PlayerLevel + 1), 90),
            editor.add,
            Tool("TestLevel", "PLAY", Tone.Action, PellixLevelEditor.SwitchToPlayMode, 220)));
        editor.editing.Add(InRow(14, editor.save, editor.reset, editor.differences));
        editor.editing.Add(editor.petsRequired);
        return new SceneObject("Editor") { editor, editor.editing.At(0, -340, Anchors.Top), editor.back.At(0, FerrixBoardView.FloorHeight - 74, Anchors.Bottom) }.Fill();
    }

    static SceneObject Tool(string name, string text, Tone tone, Action clicked, float width = 240) => Push(name, text, tone, clicked, width, ButtonHeight).Object;

    protected override void OnStarted()
    {
        chooseLevel.Ended = text =>
        {
            // Entering the number already open does nothing. Without this check ChangeLevel would
            // load the stored level again and drop unsaved changes.
            if (int.TryParse(text, out var level) && level != App.Meta.PlayerLevel)
                PellixLevelEditor.ChangeLevel(level);
        };
        Board.OnLevelCreated += BuildUI;
    }

    /// <summary>The board stands: by its columns, or for the player.</summary>
    void BuildUI()
    {
        var isEditing = PellixLevelEditor.isInEditMode;
        (editing.Active, back.Active) = (isEditing, !isEditing);
        Board.ToggleHints(!isEditing);
        // Old pencils go in either mode, before the early return, so none stay on the board while
        // the level is played.
        foreach (var button in colButtons)
            button.Destroy();
        colButtons.Clear();
        if (!isEditing)
            return;
        // Filled from the board if nothing is being edited yet; otherwise the level under change
        // is kept, so edits outlast a rebuild of the board.
        PellixLevelEditor.curData ??= new(Board.currentData!);
        chooseLevel.Text = $"{App.Meta.PlayerLevel}";
        petsRequired.Text = $"Pets required: {PellixLevelEditor.curData.petsRequired}";
        foreach (var column in Board.currentColumns)
            AddPencil(column);
        // The same limit that AddCol checks, so the button is hidden when it would do nothing.
        add.Active = Board.currentColumns.Count < FerrixGameUIController.MAX_COLUMNS;
        CheckDiff();
    }

    void AddPencil(FerrixGameColumn column)
    {
        var pencil = Pictures.InkDisc($"EditColumn{column.Id + 1}", "edit", 44);
        // Relies on a column's Id being its index in colData. AddCol and DeleteCol keep it so:
        // when column 1 of 0 to 3 is deleted, the former 2 and 3 become 1 and 2. The record is
        // looked up at the click.
        pencil.Clicked = () => Popups.Open(new FerrixLEColInformation { Record = PellixLevelEditor.curData!.colData[column.Id] });
        colButtons.Add(pencil.Object);
        column.Object.Add(pencil.Object.At(0, -PencilDrop, Anchors.Bottom));
    }

    /// <summary>
    /// An empty difference hides all three buttons. That is also the case for a level with no
    /// predefined record, since getDiff has nothing to compare it with.
    /// </summary>
    void CheckDiff() => save.Active = reset.Active = differences.Active = PellixLevelEditor.getDiff().Length > 0;

    void SaveLevel()
    {
        // False means that the level has no record in the level data or that no file was loaded;
        // nothing is written then.
        if (!PellixLevelEditor.UpdateLevelData(App.Meta.PlayerLevel, PellixLevelEditor.curData!))
            Popups.Open(new Message { Text = "Only the drawn levels can be saved." });
        CheckDiff();
    }
}
