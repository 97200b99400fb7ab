namespace Bookmaker;

/// <summary>
/// What a key pose does to a part of a drawing: <c>("arm-left", 60)</c> turns it, in degrees to the left; <c>("whole", 0, 0, 0.5f)</c>
/// also moves it, to the right and up; two more numbers stretch it, in width and height. <c>"mouth.open"</c> shows a variant.
/// </summary>
public readonly struct Bend
{
    private Bend(string part, float turn = 0, float x = 0, float y = 0, float width = 1, float height = 1)
    {
        Part = part;
        Turn = turn;
        At = (x, y);
        Size = (width, height);
    }

    public static implicit operator Bend(string variant) => new(variant);

    public static implicit operator Bend((string Part, float Turn) bend) => new(bend.Part, bend.Turn);

    public static implicit operator Bend((string Part, float Turn, float X, float Y) bend) =>
        new(bend.Part, bend.Turn, bend.X, bend.Y);

    public static implicit operator Bend((string Part, float Turn, float X, float Y, float Width, float Height) bend) =>
        new(bend.Part, bend.Turn, bend.X, bend.Y, bend.Width, bend.Height);

    /// <summary>Leaves a part as it is drawn.</summary>
    internal static Bend Rest { get; } = new("", 0, 0, 0, 1, 1);

    internal string Part { get; }
    internal float Turn { get; }

    /// <summary>In units of 100 pixels.</summary>
    internal Vector2 At { get; }
    internal Vector2 Size { get; }

    internal bool IsVariant => Packer.Part.PlaceOf(Part) != null && Turn == 0 && At == Vector2.Zero && Size == Vector2.One;

    /// <summary>What lies between this and another one: this for a share of 0, the other one for 1.</summary>
    internal Bend Towards(Bend to, float share)
    {
        var (at, size) = (At + (to.At - At) * share, Size + (to.Size - Size) * share);
        return new(Part, Turn + (to.Turn - Turn) * share, at.X, at.Y, size.X, size.Y);
    }
}
