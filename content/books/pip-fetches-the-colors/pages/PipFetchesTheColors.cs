namespace Books.PipFetchesTheColors;

/// <summary>Grandma Seal is ill and can't see the polar lights, so Pip fetches colors for her, and paints them on her curtain.</summary>
internal sealed class PipFetchesTheColors : Book
{
    public override int Number => 2;

    public override DateOnly Edition => new(2027, 1, 3);

    public override CoverTitle CoverTitle => new()
    {
        Middle = (300, 92),
        Width = 500,
        Height = 146,
        Colors = ["#ff9d92", "#ff9d4d", "#ffd34e", "#8ccf5a", "#6fd3b5", "#8fd3f4", "#d3c1f5"],
        Edge = "#272a54",
        Trim = LetterTrim.Snow,
    };

    public override IEnumerable<Page> Pages =>
    [
        new Buttons(), new Title(),
        new Igloo(), new Pack(), new Slope(), new Sea(),
        new Curtain(), new Night(), new Lights(),
    ];
}
