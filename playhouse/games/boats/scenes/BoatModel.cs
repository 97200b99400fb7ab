using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What makes one boat differ from the others. Places are in the units of her drawing, from its pivot.</summary>
/// <param name="Drawing">Its folder and file in the pack.</param>
/// <param name="World">Whose hero sails it at first.</param>
internal sealed record BoatModel(string Name, string Drawing, IslandType World)
{
    public bool HasMotor { get; init; }

    /// <summary>Under which the raccoon stays dry.</summary>
    public bool HasDome { get; init; }

    /// <summary>The length of her hull while she is painted. A boat is smaller if her captain's hat would else reach the tools or the rail.</summary>
    public float LengthInBoathouse { get; init; } = 9.6f;

    public float Mass { get; init; } = 1.2f;

    /// <summary>The line around what floats. With a third of it below the water line she lies in the water as she is drawn.</summary>
    public required Vector2[] Keel { get; init; }

    /// <summary>Over which point of the keel her weight is, for her to lie level.</summary>
    public float Balance { get; init; }

    /// <summary>The line around the sails or cabin, the raccoon and the rail: a finger takes hold of her there too.</summary>
    public required Vector2[] Rig { get; init; }

    public required AnimatorMachine Moves { get; init; }

    public required BoatVoice Voice { get; init; }

    /// <summary>The parts that are of cloth, and which way each streams from where it is held.</summary>
    public (string Part, Vector2 Stream)[] Cloths { get; init; } = [];

    /// <summary>Adds what no other boat has, once all the rest is there.</summary>
    public Action<SceneObject>? Extras { get; init; }

    /// <summary>The key of its template.</summary>
    public string Key => $"Boats/{Name}";
}
