/*
 * Keeps the letters the player has taken, in order, and turns them into a submitted word.
 * ClickTile adds a tile or puts it back, and each change ends in CheckWord, which decides whether
 * Submit is offered. OnSubmitButtonClicked takes the lock and starts SubmitWord, which clears the
 * word from the record, then from the screen, and hands over to DoEndOfTurnGridResolution, where
 * the lock is released. The helpers and the tutorial use the same selection.
 */
using System.Collections;
using Game;

namespace Ferrix;

public sealed partial class FerrixGameUIController
{
    const float DeselectPause = 0.035f, HideSeconds = 0.2f;

    readonly List<FerrixLetterTile> selection = [];

    /// <summary>Letters on their way back. A quick finger needn't wait for them.</summary>
    Tween? deselecting;

    /// <summary>In the order in which they were taken.</summary>
    public IReadOnlyList<FerrixLetterTile> currentSelectedTiles => selection;

    public bool isValidWordSelected { get; private set; }

    string Word => string.Concat(selection.Select(tile => char.ToUpperInvariant(tile.myCharacter)));

    public void ClickTile(FerrixLetterTile tile)
    {
        const float putBack = 0.3f, low = 0.8f, high = 0.9f;
        // Must come before the check below: letters being put back hold the lock until their last
        // step, and would block this tap.
        deselecting?.Complete();
        if (!AllowUserInput() || !isPlaying || !tile.IsSelectable)
            return;
        if (selection.Contains(tile))
        {
            AudioController.Sounds?.PlayButtonSound(AudioDefinition.ButtonClip.Default, putBack, 0.2f);
            DeselectTile(tile);
            return;
        }
        AudioController.Sounds?.PlayButtonSound(AudioDefinition.ButtonClip.Default, float.Lerp(low, high, Random.Shared.NextSingle()), 0.4f);
        SelectTile(tile);
    }

    void SelectTile(FerrixLetterTile tile)
    {
        // IsSelectable isn't checked here; ClickTile and Spell do that before they call.
        if (!Letters.IsLetter(tile.myCharacter) || selection.Count >= MAX_LETTERS)
            return;
        if (inTutorial && !FerrixTutorialDemoWindow.Accepts(tile))
        {
            tile.Shake();
            return;
        }
        // Played before the tile is added, so the first letter passes 0, the second 1, and so on.
        AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", selection.Count);
        selection.Add(tile);
        tile.ToggleSelection(true);
        // The word stands where it was.
        View.SecondLevel.Active = false;
        View.Word.AddingTile(tile);
        foreach (var column in columns)
            column.GetPetTile()?.LookAt(tile.Object);
        CheckWord();
    }

    void CheckWord()
    {
        isValidWordSelected = selection.Count >= MIN_LETTERS && FerrixWordList.Instance!.IsWord(Word);
        View.ShowSubmit(isValidWordSelected);
    }

    /// <summary>With all that were taken after it.</summary>
    public void DeselectTile(FerrixLetterTile tile)
    {
        if (!AllowUserInput())
            return;
        if (inTutorial)
        {
            tile.Shake();
            return;
        }
        var from = selection.IndexOf(tile);
        if (from < 0)
            return;
        processingPetAnimation = true;
        isValidWordSelected = false;
        var steps = new Sequence();
        // The list shrinks at once, while the tiles are released one by one. In "plate", a tap on
        // the a gives from = 2: e, t and a go back in that order, and "pl" stays. Each step keeps
        // its own tile, since the variable is declared inside the loop.
        while (selection.Count > from)
        {
            var last = selection[^1];
            selection.RemoveAt(selection.Count - 1);
            steps.Call(() => Release(last, dontAnimate: false)).Wait(DeselectPause);
        }
        deselecting = steps.Ease(Ease.InOutQuad).On(this).Then(() =>
        {
            deselecting = null;
            processingPetAnimation = false;
            // What is left may be a word itself, as "car" is when the d of "card" is put back.
            CheckWord();
        });
    }

    /// <summary>At once.</summary>
    public void DeselectAllTiles()
    {
        foreach (var tile in Enumerable.Reverse(selection))
            Release(tile, dontAnimate: true);
        selection.Clear();
        isValidWordSelected = false;
        CheckWord();
    }

    void Release(FerrixLetterTile tile, bool dontAnimate)
    {
        tile.ToggleSelection(false, dontAnimate);
        View.Word.RemovingTile(tile, dontAnimate);
    }

    void Spell(string word, IReadOnlyList<FerrixLetterTile> first)
    {
        // Each letter takes the first free tile, from the given ones and then from the board.
        // SelectTile adds it to the selection, so a doubled letter finds a second tile. A letter
        // without a tile is logged and skipped, and the rest is still spelled.
        foreach (var letter in word.ToLowerInvariant())
            if (first.Concat(GetTilesWithSelectableLetters()).FirstOrDefault(tile => tile.IsSelectable && !selection.Contains(tile) && tile.myCharacter == letter) is { } found)
                SelectTile(found);
            else
                Log.Error($"Error: Cannot find tile that contains letter {letter}");
    }

    public void OnSubmitButtonClicked()
    {
        if (!AllowUserInput() || !isPlaying || !isValidWordSelected)
            return;
        processingPetAnimation = true;
        View.ShowSubmit(false);
        if (inTutorial)
            After(0.5f, FerrixTutorialDemoWindow.GoOn);
        StartRoutine(SubmitWord());
    }

    IEnumerator SubmitWord()
    {
        var word = selection.ToList();
        // ClearAround works on the record and returns places; they become tiles now, before the
        // columns are refreshed and rows may no longer match.
        var broken = FerrixRules.ClearAround(currentData!, [.. word.Select(PlaceOf)]).Select(TileAt).ToList();
        foreach (var tile in GetAllLetterTiles())
            tile.ShowFlags();
        Answer(word);
        View.Word.Leave();
        // Union drops duplicates, so a tile that is in both lists is hidden once.
        foreach (var tile in word.Union(broken).ToList())
            tile.HideTile();
        yield return Wait.Seconds(HideSeconds);
        foreach (var column in columns)
            column.RefreshTiles(moveUp: false);
        selection.Clear();
        isValidWordSelected = false;
        yield return DoEndOfTurnGridResolution();
    }

    /// <summary>Whose stack has sunk is glad, the others hop along.</summary>
    void Answer(List<FerrixLetterTile> word)
    {
        const float apart = 0.09f;
        // The delay grows with the column, not with the number of pets: a pet in column 3 hops
        // after 0.27 seconds, even if columns 0 to 2 have none.
        foreach (var (index, column) in columns.Index())
            if (column.GetPetTile() is { } pet)
                if (word.Exists(tile => tile.column == column))
                    pet.BeGlad();
                else
                    pet.Hop(index * apart);
    }

    static Place PlaceOf(FerrixLetterTile tile) => new(tile.column!.Id, tile.RowIndex);

    /// <summary>
    /// A column's Id must equal its index in the list, or this finds the wrong tile. The cast
    /// throws if the place holds a pet instead of a letter.
    /// </summary>
    internal FerrixLetterTile TileAt(Place place) => (FerrixLetterTile)columns[place.Column].myTiles[place.Row];

    /// <summary>Column by column, the lowest first.</summary>
    public IEnumerable<FerrixLetterTile> GetAllLetterTiles() => columns.SelectMany(column => column.GetLetterTiles());

    /// <summary>
    /// Evaluated anew on each pass, so code that changes tiles on the way, such as RefreshHint,
    /// makes a list first.
    /// </summary>
    public IEnumerable<FerrixLetterTile> GetTilesWithSelectableLetters() => GetAllLetterTiles().Where(tile => tile.IsSelectable);
    public IEnumerable<FerrixLetterTile> GetTilesWithCrate() => GetAllLetterTiles().Where(tile => tile.HasCrate);
    public IEnumerable<FerrixLetterTile> GetTilesWithBalloon() => GetAllLetterTiles().Where(tile => tile.HasBalloon);
    public IEnumerable<FerrixLetterTile> GetTilesWithSpiderWeb() => GetAllLetterTiles().Where(tile => tile.HasSpiderWeb);
}
