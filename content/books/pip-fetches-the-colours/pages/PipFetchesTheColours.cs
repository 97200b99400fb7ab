namespace Books.PipFetchesTheColours;

/// <summary>Grandma Seal is ill and can't see the polar lights, so Pip fetches colours for her, and paints them on her curtain.</summary>
internal sealed class PipFetchesTheColours : Book
{
    public override int Number => 2;

    public override IEnumerable<Page> Pages =>
    [
        new Buttons(), new Title(),
        new Igloo(), new Pack(), new Slope(), new Sea(),
        new Curtain(), new Night(), new Lights(),
    ];
}
