using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What makes one boat differ from the others. Places are in the units of its drawing, from the pivot.</summary>
/// <param name="Drawing">Its folder and file in the pack.</param>
/// <param name="World">The world whose hero sails it at first.</param>
internal sealed record BoatModel(string Name, string Drawing, IslandType World)
{
    public bool HasMotor { get; init; }

    /// <summary>The raccoon stays dry under it.</summary>
    public bool HasDome { get; init; }

    /// <summary>The length of the hull while it is painted. It is less where masts or hats would reach the tools.</summary>
    public float LengthInBoathouse { get; init; } = 8;

    /// <summary>
    /// 1.2 to 2 suits any hull. The palm may draw a lighter boat too far back, and a finger can't lift a heavier one up to it.
    /// </summary>
    public float Mass { get; init; } = 1.2f;

    /// <summary>The line around what floats. With a third of its area below the water line the boat lies as it is drawn.</summary>
    public required Vector2[] Keel { get; init; }

    /// <summary>The x of its weight, with which the boat lies level.</summary>
    public float Balance { get; init; }

    /// <summary>The line around the sails or cabin, the raccoon and the rail: a finger takes hold of the boat there too.</summary>
    public required Vector2[] Rig { get; init; }

    /// <summary>Where things lie that the child has taken on board.</summary>
    public required Vector2 Hold { get; init; }

    /// <summary>Where a visiting gull stands.</summary>
    public required Vector2 Perch { get; init; }

    /// <summary>Makes who lives beside its berth in the harbor.</summary>
    public required Func<SceneObject> Neighbor { get; init; }

    /// <summary>How much higher than at sea it lies in the harbor, so that its face is seen.</summary>
    public float RiseInHarbor { get; init; }

    /// <summary>Gives all its movements, which are made with the first such boat: the start of the app only needs its name.</summary>
    public required Func<AnimatorMachine> StateMachine { get; init; }

    public required BoatVoice Voice { get; init; }

    /// <summary>The parts that are of cloth, and which way each streams from where it is held.</summary>
    public (string Part, Vector2 Stream)[] Cloths { get; init; } = [];

    /// <summary>Adds what no other boat has, once all the rest is there.</summary>
    public Action<SceneObject>? Extras { get; init; }

    /// <summary>The key of its template.</summary>
    public string Key => $"Boats/{Name}";
}
