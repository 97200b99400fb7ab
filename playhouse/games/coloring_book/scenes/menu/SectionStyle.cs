namespace Playhouse.Games.ColoringBook;

/// <summary>The place in which the sheets of a section hang, and who lives there.</summary>
/// <param name="Sky">What is seen until its backdrop has faded in.</param>
/// <param name="Friends">The friends, from back to front.</param>
internal sealed record SectionStyle(Color Sky, params SectionFriend[] Friends)
{
    private static readonly Vector2 _left = (-1, 0);
    private static readonly Vector2 _right = (1, 0);
    private static readonly Vector2 _below = (0, -1);

    public static SectionStyle Of(BookSection section) => section.Name switch
    {
        "animals" => new(Color.Parse("#a5dfae"),
            new("animals-decor-4", (112, 560), _left, Size: 0.7f),
            new("animals-decor-1", (228, 236), _left, Size: 1.3f),
            new("animals-decor-3", (500, 92), _below, Size: 0.8f),
            new("home-rabbit", (1560, 190), _right, Size: 1.15f),
            new("animals-decor-2", (1780, 126), _right),
            new("home-butterfly", (1816, 560), _right, Size: 0.7f) { Floats = true }),
        "ocean" => new(Color.Parse("#39a4d8"),
            new("ocean-decor-1", (116, 590), _left, Size: 0.76f) { Floats = true },
            new("ocean-decor-3", (230, 190), _left, Size: 1.25f),
            new("home-octopus", (1584, 190), _right, Size: 1.1f),
            new("ocean-decor-4", (1784, 130), _right, Size: 0.95f),
            new("ocean-decor-2", (1816, 490), _right, Size: 0.95f) { Floats = true }),
        "transport" => new(Color.Parse("#8dd2f2"),
            new("transport-decor-4", (116, 590), _left, Size: 0.72f) { Floats = true },
            new("transport-decor-1", (250, 170), _left, Size: 1.35f),
            new("transport-decor-3", (1570, 150), _below, Size: 1.05f),
            new("transport-decor-2", (1780, 250), _right, Size: 1.2f),
            new("home-bird", (1800, 622), _right, Size: 0.66f)),
        "toys" => new(Color.Parse("#b7a2e6"),
            new("toys-decor-1", (170, 230), _left, Size: 1.2f),
            new("toys-decor-3", (424, 124), _below, Size: 0.95f),
            new("toy-train", (975, 80), _below, Size: 1.1f),
            new("toys-decor-2", (1796, 210), _right, Size: 1.15f),
            new("toys-decor-4", (1582, 112), _below, Size: 0.8f)),
        "sweets" => new(Color.Parse("#ffc2d2"),
            new("sweets-decor-1", (120, 356), _left, Size: 1.05f),
            new("sweets-decor-2", (310, 186), _left, Size: 1.2f),
            new("sweets-decor-3", (1490, 84), _below, Size: 0.78f),
            new("sweets-decor-4", (1770, 200), _right, Size: 1.15f),
            new("home-bee", (1816, 590), _right, Size: 0.66f) { Floats = true }),
        _ => throw new ArgumentException($"The section \"{section.Name}\" has no look: describe its sky and friends here"),
    };
}
