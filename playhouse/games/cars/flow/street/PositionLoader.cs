using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Finds the layers of the street again where they were when the child chose a car.</summary>
[HookOrder(2)] // The row itself must have found its place.
public sealed class PositionLoader : SoleComponent<PositionLoader>
{
    internal Transform parentPosition = null!;
    internal Transform[] parallaxPosition = [];

    private CarManager? _carManager;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _carManager = CarManager.instance;
        Transform.SetLocalPositionX(parentPosition.LocalPosition.X);
        if (_carManager?.parallaxPositions is not { } saved)
            return;
        foreach (var (layer, x) in parallaxPosition.Zip(saved))
            layer.SetLocalPositionX(x);
        _carManager.parallaxPositions = null;
    }

    /// <summary>Remembers where the layers are. Call it before the scene is left.</summary>
    public void SaveParallaxObjPos() =>
        _carManager.Alive()?.parallaxPositions = Array.ConvertAll(parallaxPosition, static layer => layer.LocalPosition.X);
}
