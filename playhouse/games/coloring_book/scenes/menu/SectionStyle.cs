namespace Playhouse.Games.ColoringBook;

/// <summary>What surrounds the sheets of a section.</summary>
/// <param name="Sky">What fills its backdrop behind all else.</param>
/// <param name="Decorations">
/// Where the middle of each rests, in pixels from the lower left of the picture, and the edge from which it comes.
/// </param>
internal sealed record SectionStyle(Color Sky, (Vector2 At, Vector2 Edge)[] Decorations)
{
    private static readonly Vector2 _left = (-1, 0);
    private static readonly Vector2 _right = (1, 0);
    private static readonly Vector2 _below = (0, -1);

    public static SectionStyle Of(BookSection section) => section.Name switch
    {
        "animals" => new(Color.Parse("#e7f5ea"), [((166, 180), _left), ((1748, 140), _right), ((432, 92), _below), ((150, 452), _left)]),
        "ocean" => new(Color.Parse("#c3eaf8"), [((215, 440), _left), ((1816, 466), _right), ((196, 146), _left), ((1732, 142), _right)]),
        "transport" =>
            new(Color.Parse("#cfecf9"), [((210, 150), _left), ((1815, 230), _right), ((1612, 140), _below), ((160, 470), _left)]),
        "toys" => new(Color.Parse("#f1ebfb"), [((148, 180), _left), ((1798, 454), _right), ((384, 146), _below), ((1756, 152), _right)]),
        "sweets" => new(Color.Parse("#fdeaf0"), [((112, 540), _left), ((160, 160), _left), ((1750, 462), _right), ((1756, 170), _right)]),
        _ => throw new ArgumentException($"The section \"{section.Name}\" has no look: describe its sky and decorations here"),
    };
}
