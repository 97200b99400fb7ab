using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>A place beside the car that one thing at a time may fly after.</summary>
public sealed class FollowPoint : SoleComponent<FollowPoint>
{
    internal Transform followPoint = null!;

    /// <summary>Something follows the point already.</summary>
    internal bool isTaken;

    private Vector3 _place;

    protected override void OnStart()
    {
        Publish();
        if (CarWheel.instance is { } car)
            _place = car.Transform.ToLocal(Transform.Position);
    }

    // It rides along without hanging on the car, which outlives the scene.
    protected override void OnLateFrame()
    {
        if (CarWheel.instance is { } car)
            Transform.Position = car.Transform.ToWorld(_place);
    }
}
