namespace Playhouse.Core;

/// <summary>
/// The short strings that a codec met last. Writer and reader fill it alike, so a string that comes again can be told by its
/// distance, 1 for the latest.
/// </summary>
internal sealed class StringRing
{
    private const int Size = 256;

    private readonly string?[] _strings = new string?[Size];
    private byte _next;

    /// <summary>Only strings of 2 to 63 characters enter; others are always written out.</summary>
    public void Add(string text)
    {
        if (Takes(text))
            _strings[_next++] = text;
    }

    /// <summary>The smallest distance of an equal string, or 0.</summary>
    public int DistanceOf(string text)
    {
        if (!Takes(text))
            return 0;
        for (var distance = 1; distance < Size && At(distance) is { } earlier; distance++)
        {
            if (earlier == text)
                return distance;
        }
        return 0;
    }

    /// <summary>Null where no string has come yet.</summary>
    public string? At(int distance) => _strings[(byte)(_next - distance)];

    private static bool Takes(string text) => text.Length is >= 2 and <= 63;
}
