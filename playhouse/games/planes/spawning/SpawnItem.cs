namespace Playhouse.Games.Planes;

/// <summary>Something that a <see cref="Spawner"/> puts before the plane.</summary>
/// <param name="item">Made once, and used again and again.</param>
public sealed record SpawnItem(Template item, SpawnItemType type = SpawnItemType.SINGLE_HIT)
{
    /// <summary>The room below that the largest toy needs.</summary>
    internal const float UsualRoomBelow = 2.9f;

    /// <summary>The trigger of its animator for a hit.</summary>
    public string triggerName { get; init; } = "";

    /// <summary>The number of hits that take it away, for <see cref="SpawnItemType.MULTIPLE_HIT"/>.</summary>
    public int hitCount { get; init; } = 1;

    /// <summary>Seconds until hit children return. They never do without any.</summary>
    public float backStateDelay { get; init; } = -1;

    /// <summary>Seconds in which they return.</summary>
    public float backStateTime { get; init; } = -1;

    /// <summary>Whether its children are pushed by a hit.</summary>
    public bool enablePhysics { get; init; }

    /// <summary>Whether its children fade when they are hit.</summary>
    public bool changeOpacity { get; init; }

    /// <summary>Whether it moves by itself, the way the plane flew when it came.</summary>
    public bool move { get; init; }

    /// <summary>Units a second.</summary>
    public float speed { get; init; } = 1;

    /// <summary>Whether it needs more room before the plane.</summary>
    public bool isLongObject { get; init; }

    /// <summary>Whether it is somebody to meet. These come in turn with ordinary things.</summary>
    public bool isEncounter { get; init; }

    /// <summary>How much more room a long object needs, in units.</summary>
    public float pastOffset { get; init; } = 7;

    /// <summary>The distance from its middle within which nothing else comes, in units.</summary>
    public float room { get; init; }

    /// <summary>From its middle down to the ground at the least, in units.</summary>
    public float roomBelow { get; init; } = UsualRoomBelow;
}
