using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand carries a part of the shelf to the rocket. Once that is complete, it shows the way back to the plane.</summary>
internal sealed class RocketHints : BuildingHints<Component>
{
    internal SpawnController _spawn = null!;
    internal MainRocket _rocket = null!;
    internal MiniGameController _zone = null!;

    /// <summary>The index of the part that the hand takes from the shelf. It is no better than the others.</summary>
    private const int Sample = 1;

    /// <summary>From the foot of a part to its middle.</summary>
    private static readonly Vector3 _middle = (0, 0.9f);

    protected override void OnWake() => _rocket._partMoved.Add(ReportPart);

    protected override Component? NextTarget()
    {
        if (_rocket.IsComplete)
            return _zone._buttonExitObject.Transform;
        var next = _spawn.CategoryOf(_spawn.CurrentArrayIndex)?[Sample].Get<RocketParts>();
        return next is { IsLoose: true } ? next : null;
    }

    protected override void Show(Component next)
    {
        if (next is RocketParts part)
            _hand.Drag(part.SceneObject, _rocket.Transform.Parent!.ToWorld(_rocket.RocketTargetPositions[0]) + _middle);
        else
            _hand.Tap(next.SceneObject);
    }
}
