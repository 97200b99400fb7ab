using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <param name="Drawing">Its folder and file in the pack.</param>
/// <param name="World">Whose hero sails it at first.</param>
internal sealed record BoatModel(string Name, string Drawing, IslandType World)
{
    public bool HasMotor { get; init; }

    public float Mass { get; init; } = 1.2f;

    /// <summary>The key of its template.</summary>
    public string Key => $"Boats/{Name}";
}
