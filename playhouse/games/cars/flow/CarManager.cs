using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Readies the kept car for garage and race, and puts it back as it was when the child left the garage.</summary>
public sealed class CarManager : SoleComponent<CarManager>
{
    /// <summary>The x of each layer of the street, until its scene opens again.</summary>
    internal float[]? parallaxPositions;
    internal SceneObject? _carInMemory;

    protected override void OnWake() => Publish();

    /// <param name="enabled">For the race: it drives, and its upgrades can't be taken off.</param>
    public void SetupCarComponents(SceneObject car, bool enabled, bool isGarage) => throw new NotImplementedException();
}
