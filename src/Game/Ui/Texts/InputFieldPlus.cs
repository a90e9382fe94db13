/*
 * Sets a filter on the given text field, or else on the one beside it, that answers '\0' for
 * characters not accepted.
 */
namespace Game;

/// <summary>Lets only some kinds of characters into a text field.</summary>
public sealed class InputFieldPlus : Component
{
    public TextInput? inputField;
    public bool LetterOrDigit = true, WhiteSpace = true, Punctuation;
    public List<char> Additional = [];

    protected override void OnStarted() => (inputField ?? Get<TextInput>())?.Filter = typed => Accepts(typed) ? typed : '\0';

    /// <summary>
    /// Additional counts whatever the flags say: by default '-' is refused unless listed there.
    /// </summary>
    bool Accepts(char typed) => LetterOrDigit && char.IsLetterOrDigit(typed) || WhiteSpace && char.IsWhiteSpace(typed)
        || Punctuation && char.IsPunctuation(typed) || Additional.Contains(typed);
}
