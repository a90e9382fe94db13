/*
 * Joins a TextEdit, which holds text, caret and anchor, with the label that shows it and with
 * keys, pointer and selection. Being selected starts the editing; being deselected or disabled
 * ends it. Changes of the text go through Edit, which refreshes and then reports a difference to
 * Changed, while mere moves of the caret only refresh. Refresh hands the text to the label,
 * restarts the blinking and scrolls the line, and Draw takes its places from there.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A line of text that the player edits. Draws its caret and selection; the text itself is a label below its object.</summary>
public sealed class TextInput : Graphic, ISelectable, IKeyInput, IPointerDown, IBeginDrag, IDrag
{
    const double Blink = .5;
    const float CaretWidth = 4;

    readonly TextEdit edit = new();
    /// <summary>
    /// Child object that carries both labels; its X is the scrolling, 0 or less.
    /// </summary>
    readonly SceneObject line = new("Text");
    readonly Label hint = new() { Align = Align.Left, Wraps = false };
    /// <summary>
    /// The blinking counts from here. Each refresh sets it anew, so the caret is visible right
    /// after a key or a click.
    /// </summary>
    double shownSince;
    bool isCaretShown;

    public TextInput() => Color = new(0xFF, 0x8A, 0x1F);

    /// <summary>How the text looks.</summary>
    public Label Label { get; } = new() { Align = Align.Left, IsRich = false, Wraps = false };

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    /// <summary>Room to the left and right of the text.</summary>
    public float Padding { get; set; } = 24;

    /// <summary>0 for no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>What a typed or pasted character becomes; '\0' leaves it out.</summary>
    public Func<char, char>? Filter { get; set; }

    public bool Interactable { get; set; } = true;

    /// <summary>The text is another one, whether typed or set by code.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The player pressed Enter or went elsewhere.</summary>
    public Action<string>? Ended { get; set; }

    public bool IsEditing { get; private set; }

    public string Text
    {
        get => edit.Text;
        // Null becomes an empty text, and the limit holds here too. This works before there is an
        // object, as Refresh then stops halfway and OnCreated calls it again.
        set => Edit(() => edit.Set(Limit(value ?? "", MaxLength)));
    }

    protected internal override void OnCreated()
    {
        Object.GetOrAdd<Clip>();
        Object.Add(line.Fill(Padding, 0, Padding, 0));
        line.Add(Label);
        line.Add(hint);
        Refresh();
    }

    protected internal override void OnFrame()
    {
        if (!IsEditing)
            return;
        // On for the first half of each second: 0.3 after the last refresh it is shown, at 0.7
        // hidden, at 1.2 shown again.
        var isOn = (Clock.RealNow - shownSince) % (2 * Blink) < Blink;
        Set(ref isCaretShown, isOn);
    }

    protected internal override void OnDisabled() => End();

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (!IsEditing)
            return;
        var (height, middle) = (Label.Size * 1.1f, bounds.MidY);
        // A selection is drawn in place of the caret, with a third of the colour's alpha.
        if (edit.Start != edit.End)
            canvas.DrawRect(new(XOf(edit.Start), middle - height / 2, XOf(edit.End), middle + height / 2), Ink.Fill(Color.WithAlpha((byte)(Color.Alpha / 3))));
        else if (isCaretShown)
            canvas.DrawRect(SKRect.Create(XOf(edit.Caret) - CaretWidth / 2, middle - height / 2, CaretWidth, height), Ink.Fill(Color));
    }

    void ISelectable.OnSelected()
    {
        if (!Interactable)
            return;
        IsEditing = true;
        edit.MoveTo(Text.Length);
        Refresh();
    }

    void ISelectable.OnDeselected() => End();

    void End()
    {
        // Deselecting and disabling both lead here; this check lets Ended be called once for each
        // time of editing.
        if (!IsEditing)
            return;
        IsEditing = false;
        // With the caret at the beginning, Refresh scrolls the line back to its start.
        edit.MoveTo(0);
        Refresh();
        Ended?.Invoke(Text);
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (IsEditing)
            MoveCaret(e, select: false);
    }

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        // A drag in another direction, or one outside of editing, is handed on instead of
        // selecting text.
        if (!e.IsAcross || !IsEditing)
            Delivery.PassDrag(Object, e);
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (IsEditing)
            MoveCaret(e, select: true);
    }

    void MoveCaret(PointerEvent e, bool select)
    {
        // Measured in the line's own space, which moves with the scrolling, so no correction for
        // it is needed. IndexAt gives places between whole characters, so the caret doesn't land
        // inside one.
        edit.MoveTo(Label.IndexAt(line.FromScreen(e.Position).X - line.Box.Min.X), select);
        Refresh();
    }

    void IKeyInput.OnText(string text) => Insert(text);

    void IKeyInput.OnKey(KeyPress press)
    {
        if (!IsEditing)
            return;
        var (_, shift, command) = press;
        switch (press.Key)
        {
            case Key.Enter:
                // End isn't called here; it is left to OnDeselected.
                Selection.Current = null;
                break;
            // Without shift an arrow only drops the selection: from 2 to 5 selected, left goes to
            // 2 and right to 5. Has to stand before the general case for arrows.
            case Key.Left or Key.Right when edit.Start != edit.End && !shift:
                edit.MoveTo(press.Key == Key.Left ? edit.Start : edit.End);
                break;
            case Key.Left or Key.Right:
                edit.MoveTo(edit.Beside(press.Key == Key.Right, command), shift);
                break;
            case Key.Home or Key.Up:
                edit.MoveTo(0, shift);
                break;
            case Key.End or Key.Down:
                edit.MoveTo(Text.Length, shift);
                break;
            case Key.Backspace or Key.Delete:
                // The place beside the caret matters only if nothing is selected; otherwise Delete
                // removes the selection.
                Edit(() => edit.Delete(edit.Beside(press.Key == Key.Delete, command)));
                break;
            case Key.A when command:
                edit.SelectAll();
                break;
            case Key.C or Key.X when command && edit.Selected.Length > 0:
                Clipboard.Text = edit.Selected;
                if (press.Key == Key.X)
                    Edit(() => edit.Insert(""));
                break;
            case Key.V when command:
                Insert(Clipboard.Text);
                break;
        }
        Refresh();
    }

    void Insert(string typed)
    {
        if (!IsEditing)
            return;
        // Control characters go before Filter sees them, so a pasted "a\nb" becomes "ab" and the
        // text stays on one line.
        var accepted = string.Concat(typed.Select(character => char.IsControl(character) ? '\0' : Filter?.Invoke(character) ?? character).Where(character => character != '\0'));
        // Selected text is about to be replaced and counts as free: with a limit of 10, 10
        // characters and 3 of them selected, there is room for 3. A full text has to be stopped
        // below, because Limit takes 0 as no limit.
        var room = MaxLength == 0 ? 0 : MaxLength - (Text.Length - edit.Selected.Length);
        if (accepted.Length > 0 && (MaxLength == 0 || room > 0))
            Edit(() => edit.Insert(Limit(accepted, room)));
    }

    /// <summary>Cuts between characters, never through one.</summary>
    static string Limit(string text, int length) =>
        length <= 0 || text.Length <= length ? text : text[..(char.IsLowSurrogate(text[length]) ? length - 1 : length)];

    /// <summary>
    /// Refreshes before it reports, so that Changed finds label and caret up to date. Typing the
    /// same letter over a selected one reports nothing.
    /// </summary>
    void Edit(Action change)
    {
        var before = Text;
        change();
        Refresh();
        if (Text != before)
            Changed?.Invoke(Text);
    }

    /// <summary>Shows the text as it is now, moved so far to the left that the caret is seen.</summary>
    void Refresh()
    {
        // Comes first, because the caret is measured in the label's text further down.
        Label.Text = Text;
        (hint.Text, hint.Font, hint.Size) = (Text.Length == 0 ? Placeholder : "", Label.Font, Label.Size);
        hint.Color = Label.Color.WithAlpha((byte)(Label.Color.Alpha / 2));
        (shownSince, isCaretShown) = (Clock.RealNow, true);
        Redraw();
        if (!HasObject)
            return;
        var room = Object.Width - 2 * Padding;
        var (caret, end) = (Label.CaretAt(edit.Caret), Label.CaretAt(Text.Length));
        // Moves only as far as the caret needs. With room 300, a caret 4 wide and both caret and
        // end at 400, the line goes from 0 to -104.
        var moved = MathF.Max(-caret, MathF.Min(line.X, room - CaretWidth - caret));
        // Keeps the end of the text at the right edge when it gets shorter: if caret and end fall
        // from 400 to 350, the line returns from -104 to -54. A text that fits stays at 0.
        line.X = MathF.Min(0, MathF.Max(moved, room - CaretWidth - end));
    }

    /// <summary>
    /// From an index to the object's own x, with the same padding and scrolling that place the
    /// label.
    /// </summary>
    float XOf(int place) => Object.Box.Min.X + Padding + line.X + Label.CaretAt(place);
}
