using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>A plane that can be chosen.</summary>
/// <param name="Name">Of its object and its template.</param>
/// <param name="Drawing">Also names its folder.</param>
internal sealed record PlaneModel(string Name, string Drawing, IslandType World)
{
    /// <summary>Begins the names of its sounds.</summary>
    public required string Voice { get; init; }

    /// <summary>Gives all its movements, which are made with the first such plane: the start of the app only needs its name.</summary>
    public required Func<AnimatorMachine> StateMachine { get; init; }

    public required PlaneTrail Trail { get; init; }

    /// <summary>The scale of its drawing while it is painted.</summary>
    public float SizeInGarage { get; init; } = 0.79f;

    /// <summary>Adds what no other plane has, once all the rest is there.</summary>
    public Action<SceneObject, Figure>? Extras { get; init; }

    /// <summary>The drawing of its pilot's hat, which lies beside its own.</summary>
    public string Hat => $"{Drawing}-hat";

    public string Key => PlaneListItem.AddressOf(World, Name);
}
