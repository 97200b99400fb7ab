namespace Bookmaker;

/// <summary>
/// How many small pictures fly: <c>Swarm.Snow with { PerSecond = 20 }</c>. Ways are in units of 100 pixels, ranges go from the least to the
/// most.
/// </summary>
public sealed record Swarm
{
    /// <summary>Falls slowly out of the sky over the whole page, and is there when that opens. Put it at the upper edge.</summary>
    public static Swarm Snow { get; } = new()
    {
        Area = (21, 0.4f),
        PerSecond = 12,
        Seconds = (11, 15),
        Moves = (-0.1f, -0.95f),
        Trembles = 0.8f,
        Turned = (0, 360),
        Spins = (-40, 40),
        IsThereAtOnce = true,
    };

    /// <summary>Flies up and falls: the trail of a finger, or a small feast.</summary>
    public static Swarm Sparks { get; } = new()
    {
        PerSecond = 40,
        Seconds = (0.5f, 1),
        Speed = 1.6f,
        Pulls = (0, -2.5f),
        Turned = (0, 360),
        Spins = (-180, 180),
        Grows = (1, 0.2f),
    };

    /// <summary>Where they come from: width and height around the point; all from that point without them.</summary>
    public (float Width, float Height) Area { get; init; }

    public float PerSecond { get; init; } = 10;

    /// <summary>Gives so many at once in place of a steady stream, each time that they are poured.</summary>
    public int AtOnce { get; init; }

    /// <summary>How long each of them is seen.</summary>
    public (float Least, float Most) Seconds { get; init; } = (1, 1);

    /// <summary>How far they fly in a second, away from where they come from.</summary>
    public float Speed { get; init; }

    /// <summary>The way that all go in a second.</summary>
    public (float X, float Y) Moves { get; init; }

    /// <summary>By how much their speed changes in a second, as weight and wind change it.</summary>
    public (float X, float Y) Pulls { get; init; }

    /// <summary>How much chance changes their ways.</summary>
    public float Trembles { get; init; }

    /// <summary>How they are turned at first, in degrees.</summary>
    public (float From, float To) Turned { get; init; }

    /// <summary>How many degrees they turn in a second.</summary>
    public (float From, float To) Spins { get; init; }

    /// <summary>Their size at first and at last; 1 is the drawing's.</summary>
    public (float From, float To) Grows { get; init; } = (1, 1);

    /// <summary>Their colors are multiplied with the first, and at last with the second.</summary>
    public (string From, string To) Colors { get; init; } = ("#ffffff", "#ffffff");

    /// <summary>The shares of their time in which they appear and vanish.</summary>
    public (float In, float Out) Fades { get; init; } = (0.1f, 0.3f);

    /// <summary>They have flown for long when the page opens.</summary>
    public bool IsThereAtOnce { get; init; }

    /// <param name="scale">Of the drawing.</param>
    /// <param name="pageScale">Of the whole page.</param>
    internal Table Write(float scale, float pageScale)
    {
        var unit = Page.Unit * pageScale;
        var keys = new Table
        {
            ["count"] = AtOnce > 0 ? AtOnce : (int)MathF.Ceiling(PerSecond * (Seconds.Most + 1)),
            ["rate"] = AtOnce > 0 ? 1f : PerSecond,
            ["life_time"] = (Vector2)Seconds,
            ["impulse"] = Speed * unit,
            ["velocity"] = (Vector3)((Vector2)Moves * unit),
            ["acceleration"] = (Vector3)((Vector2)Pulls * unit),
            ["drift"] = new Vector3(Trembles, Trembles, 0) * unit,
            ["rotation"] = (Vector2)Turned,
            ["life_rotation"] = (Vector2)Spins,
            ["life_size"] = (Vector2)Grows * scale * pageScale,
            ["life_opacity"] = (Vector2)Fades,
            ["life_color"] = new List<object?> { (Color32)Color.Parse(Colors.From), (Color32)Color.Parse(Colors.To) },
        };
        if (Area != default)
        {
            keys["emitter_type"] = "CubeZone";
            keys["box_size"] = new Vector3(Area.Width, Area.Height, 0) * Page.Unit;
        }
        if (AtOnce > 0)
            keys["shots"] = true;
        if (IsThereAtOnce)
            keys["prewarm"] = true;
        return keys;
    }
}
