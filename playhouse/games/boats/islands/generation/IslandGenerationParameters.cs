namespace Playhouse.Games.Boats;

/// <summary>An island of a trip, and where it may lie.</summary>
public sealed class IslandGenerationParameters
{
    public required Template? obj { get; init; }

    /// <summary>It keeps its place in the list, before those that are shuffled.</summary>
    public bool isConsistently { get; init; }

    /// <summary>The x between which it may lie; neither end counts.</summary>
    public required Vector2 positionMinMax { get; init; }

    /// <summary>Made, but maybe not placed yet.</summary>
    internal SceneObject? Island { get; set; }

    /// <summary>It lies somewhere already.</summary>
    public bool IsPasted { get; set; }

    public bool MayLieAt(float x) => !IsPasted && positionMinMax.X < x && positionMinMax.Y > x;
}
