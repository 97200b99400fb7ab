using System.Globalization;

namespace Stage;

/// <summary>A line while it is typed: its letters, the caret and what is selected. What is one letter to the reader stays whole.</summary>
internal sealed class EditableText
{
    public string Text { get; private set; } = "";

    public int MaxLength { get; set; } = 256;

    /// <summary>The number of the letter before which the next one will stand.</summary>
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selected => Text[Start..End];

    private bool HasSelection => Caret != Anchor;

    /// <summary>Replaces the whole text and puts the caret at its end.</summary>
    public void Set(string text)
    {
        Text = Fit(text, MaxLength);
        MoveTo(Text.Length);
    }

    /// <summary>Writes at the caret, in place of what is selected.</summary>
    public void Insert(string text)
    {
        text = Fit(text, MaxLength - (Text.Length - Selected.Length));
        Text = Text[..Start] + text + Text[End..];
        MoveTo(Start + text.Length);
    }

    public void MoveTo(int place, bool selects = false)
    {
        Caret = LetterStart(Calc.Clamp(place, 0, Text.Length));
        if (!selects)
            Anchor = Caret;
    }

    public void MoveLeft(bool selects) => MoveTo(HasSelection && !selects ? Start : Caret - 1, selects);

    public void MoveRight(bool selects) => MoveTo(HasSelection && !selects ? End : Behind(Caret), selects);

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void DeleteBefore()
    {
        if (!HasSelection)
            MoveLeft(selects: true);
        Insert("");
    }

    public void DeleteBehind()
    {
        if (!HasSelection)
            MoveRight(selects: true);
        Insert("");
    }

    private int Behind(int place) => place + StringInfo.GetNextTextElementLength(Text.AsSpan(place));

    /// <summary>The last place up to this one where a letter begins.</summary>
    private int LetterStart(int place)
    {
        var at = 0;
        while (at < place && Behind(at) <= place)
            at = Behind(at);
        return at;
    }

    /// <summary>Ends of lines and the like come along when something is pasted.</summary>
    private static string Fit(string text, int room)
    {
        if (text.AsSpan().ContainsAnyInRange('\0', '\u001f') || text.Contains('\u007f'))
            text = string.Concat(text.Where(static letter => !char.IsControl(letter)));
        var length = 0;
        while (length < text.Length && StringInfo.GetNextTextElementLength(text.AsSpan(length)) is var next && length + next <= room)
            length += next;
        return text[..length];
    }
}
