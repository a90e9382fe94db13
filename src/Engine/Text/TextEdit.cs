using System.Globalization;

namespace Engine;

/// <summary>A line of text with a caret and a selection, and what keys do to them.</summary>
sealed class TextEdit
{
    public string Text { get; private set; } = "";

    /// <summary>Before the character of this index.</summary>
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = text;
        MoveTo(text.Length);
    }

    public void MoveTo(int place, bool select = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select)
            Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Replaces the selection.</summary>
    public void Insert(string added)
    {
        var start = Start;
        Text = Text[..start] + added + Text[End..];
        MoveTo(start + added.Length);
    }

    /// <summary>Deletes the selection, or else what lies between the caret and that place.</summary>
    public void Delete(int upTo)
    {
        if (Start == End)
            Anchor = upTo;
        Insert("");
    }

    /// <summary>The place one character further, or one word; accents and pairs count as one with their letter.</summary>
    public int Beside(bool forward, bool byWord)
    {
        var place = Step(Caret, forward);
        while (byWord && place > 0 && place < Text.Length && !(char.IsWhiteSpace(Text[place - 1]) && !char.IsWhiteSpace(Text[place])))
            place = Step(place, forward);
        return place;
    }

    int Step(int from, bool forward)
    {
        if (forward)
            return from + StringInfo.GetNextTextElementLength(Text.AsSpan(from));
        var before = 0;
        for (var place = 0; place < from; place += StringInfo.GetNextTextElementLength(Text.AsSpan(place)))
            before = place;
        return before;
    }
}
