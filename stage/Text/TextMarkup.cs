using System.Globalization;
using System.Text;

namespace Stage;

/// <summary>
/// Reads the marks in a text: <c>&lt;color=#rrggbb&gt;</c> and <c>&lt;size=N&gt;</c>, each up to its end mark. What is no mark
/// stays text.
/// </summary>
/// <param name="isRead">False leaves all marks in the text.</param>
internal ref struct TextMarkup(string marked, bool isRead, List<TextSpan> spans)
{
    private readonly StringBuilder _plain = new(marked.Length);
    private readonly Stack<Color> _colors = new();
    private readonly Stack<float> _sizes = new();
    private int _start;

    /// <summary>Fills the spans and gives the text without its marks.</summary>
    public string Read()
    {
        for (var i = 0; i < marked.Length; i++)
        {
            if (isRead && marked[i] == '<' && MarkAt(i) is var end and > 0)
                i = end;
            else if (marked[i] != '\r')
                _plain.Append(marked[i] == '\t' ? ' ' : marked[i]);
        }
        EndSpan();
        return _plain.ToString();
    }

    /// <summary>Follows the mark that begins here and gives the place of its last letter; -1 when there is none.</summary>
    private int MarkAt(int start)
    {
        var length = marked.AsSpan(start).IndexOf('>');
        if (length < 0)
            return -1;
        var mark = marked.AsSpan(start + 1, length - 1);
        if (mark is "/color" && _colors.Count > 0)
        {
            EndSpan();
            _colors.Pop();
        }
        else if (mark is "/size" && _sizes.Count > 0)
        {
            EndSpan();
            _sizes.Pop();
        }
        else if (mark.StartsWith("color=") && Color.TryParse(mark[6..], out var color))
        {
            EndSpan();
            _colors.Push(color);
        }
        else if (mark.StartsWith("size=") && float.TryParse(mark[5..], CultureInfo.InvariantCulture, out var size)
            && size is > 0 and < 10000)
        {
            EndSpan();
            _sizes.Push(size);
        }
        else
            return -1;
        return start + length;
    }

    private void EndSpan()
    {
        if (_plain.Length > _start)
            spans.Add(new TextSpan(
                _start, _plain.Length, _colors.TryPeek(out var color) ? color : null, _sizes.TryPeek(out var size) ? size : 0));
        _start = _plain.Length;
    }
}
