using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand carries a part to the launch pad.</summary>
internal sealed class LaunchHints : BuildingHints<RocketDrag>
{
    internal RocketConstuctorManager _manager = null!;

    /// <summary>From the foot of a part to its middle.</summary>
    private static readonly Vector3 _middle = (0, 0.9f);

    protected override void OnWake()
    {
        _manager._partMoved.Add(ReportPart);
        _manager._rocketCompleted.Add(ReportFinished);
    }

    protected override RocketDrag? NextPart()
    {
        var next = _manager.CurrentDepartment.Parts[1];
        // After a flight the camera has to come back first.
        return next is { IsPlaced: false, IsLoose: true } && Goal(next).IsInSight ? next : null;
    }

    protected override void ShowPart(RocketDrag part) => _hand.Drag(part.SceneObject, Goal(part));

    private static HandTarget Goal(RocketDrag part) => part.Department.Transform.ToWorld(part.Department.endPoint) + _middle;
}
