namespace Bookmaker;

/// <summary>Where and how the title is lettered on a book's cover, in pixels of <c>cover.svg</c>.</summary>
public sealed record CoverTitle
{
    public (float X, float Y) Middle { get; init; } = (300, 108);
    public float Width { get; init; } = 530;
    public float Height { get; init; } = 160;

    /// <summary>By how much the middle of each line lies above its ends.</summary>
    public float Arch { get; init; } = 12;

    /// <summary>The letters take these colors by turns.</summary>
    public string[] Colors { get; init; } = ["#ffd34e"];

    /// <summary>Color of the edge around the letters: a dark shade of the picture.</summary>
    public string Edge { get; init; } = "#5b4048";

    public LetterTrim Trim { get; init; }
}
