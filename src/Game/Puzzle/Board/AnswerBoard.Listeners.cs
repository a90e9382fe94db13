namespace Game;

/// <summary>Where the features of the app attach to the play. Listeners stay as long as the board; one that is added twice is called once.</summary>
public partial class AnswerBoard
{
    readonly Listeners<Action<string, bool>> OnValidWordSubmitted = new();
    readonly Listeners<Action> OnInvalidWordSubmitted = new();
    readonly Listeners<Action<string>> onWordFoundAction = new(), onExtraWordFoundAction = new();
    readonly Listeners<Action<string, int, bool, bool>> OnHintedUsed = new();
    readonly Listeners<Action<Vector2>> onHintUsedAtLocation = new();
    readonly Listeners<Action<decimal>> OnCheckHintRefund = new();
    readonly Listeners<Action<GameLevel>> OnLevelLoaded = new(), OnLevelComplete = new();
    readonly Listeners<Action> onLevelLoadCompleteAction = new();

    /// <summary>An answer was placed by a submitted word.</summary>
    public event Action? onWordFound;

    /// <summary>The last letter has landed; the level ends soon.</summary>
    public event Action? onBoardFull;

    /// <summary>The word, and whether it is an extra one: every answer placed or completed by hints, every extra word.</summary>
    public void addOnValidWordSubmittedAction(Action<string, bool> callback) => OnValidWordSubmitted.Add(callback);

    /// <summary>A word of three letters or more that is none here.</summary>
    public void addOnInvalidWordSubmittedAction(Action callback) => OnInvalidWordSubmitted.Add(callback);

    public void addOnWordFoundAction(Action<string> callback) => onWordFoundAction.Add(callback);
    public void addOnExtraWordFoundAction(Action<string> callback) => onExtraWordFoundAction.Add(callback);

    /// <summary>The row's answer, the cell's index, whether the hint was free, and whether the player picked the cell.</summary>
    public void addOnHintedUsedAction(Action<string, int, bool, bool> callback) => OnHintedUsed.Add(callback);

    /// <summary>Where on the screen, in world units, a hint revealed a cell.</summary>
    public void addOnHintUsedAtLocation(Action<Vector2> callback) => onHintUsedAtLocation.Add(callback);

    /// <summary>What a hint has cost, for a feature that gives it back.</summary>
    public void addOnCheckHintRefundAction(Action<decimal> callback) => OnCheckHintRefund.Add(callback);

    public void addOnLevelLoadedAction(Action<GameLevel> callback) => OnLevelLoaded.Add(callback);

    /// <summary>Called once, at the end of the frame after the next load; then forgotten.</summary>
    public void addOnLevelLoadCompleteAction(Action callback) => onLevelLoadCompleteAction.Add(callback);

    public void addOnLevelCompleteAction(Action<GameLevel> callback) => OnLevelComplete.Add(callback);

    public void NotifyWordSubmitted(string word, bool valid, bool isExtra, bool byHints = false)
    {
        if (valid)
        {
            isMovingObjectCollected = !isExtra && lines.Exists(row => row.answer == word && RowTile.IsOn(row));
            OnValidWordSubmitted.Raise(listener => listener(word, isExtra));
            Features.Tell(feature => feature.OnWord(word, isExtra, byHints));
        }
        else
        {
            OnInvalidWordSubmitted.Raise(listener => listener());
            Features.Tell(feature => feature.OnWrongWord(word));
        }
    }

    public void NotifyLevelLoaded(GameLevel level) => OnLevelLoaded.Raise(listener => listener(level));
    public void NotifyLevelComplete(GameLevel level) => OnLevelComplete.Raise(listener => listener(level));

    public void NotifyHintUsed(string word, int index, bool isFree, bool isPickerHint) =>
        OnHintedUsed.Raise(listener => listener(word, index, isFree, isPickerHint));
}
