/*
 * Starts vehicles from remembered places and loops them; TakeInitialPositions has to run before
 * MoveObjects, while the vehicles still stand where they should start.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>Vehicles that cross the picture from the start, and so show what belongs where.</summary>
internal sealed class AnimateEnabledObjects : Component
{
    internal MoveTransport[] moveTransports = [];

    private Vector2[] _initialPositions = [];

    public void TakeInitialPositions() => _initialPositions = [.. moveTransports.Select(vehicle => (Vector2)vehicle.Transform.Position)];

    public void MoveObjects()
    {
        // Zip ends with the shorter list, so without remembered positions no vehicle is started.
        foreach (var (vehicle, start) in moveTransports.Zip(_initialPositions))
        {
            vehicle.Transform.Position = start;
            vehicle.TweenMoveTransport();
        }
    }

    public void ResetTweenPositions()
    {
        foreach (var vehicle in moveTransports)
            vehicle.LoopTween();
    }
}
