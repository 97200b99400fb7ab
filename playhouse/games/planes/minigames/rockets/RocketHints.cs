namespace Playhouse.Games.Planes;

/// <summary>The hand carries a part of the shelf to the rocket.</summary>
internal sealed class RocketHints : BuildingHints<RocketParts>
{
    internal SpawnController _spawn = null!;
    internal MainRocket _rocket = null!;

    /// <summary>The index of the part that the hand takes from the shelf. It is no better than the others.</summary>
    private const int Sample = 1;

    /// <summary>From the foot of a part to its middle.</summary>
    private static readonly Vector3 _middle = (0, 0.9f);

    protected override bool IsComplete => _rocket.IsComplete;

    protected override void OnWake() => _rocket._partMoved.Add(ReportPart);

    protected override RocketParts? NextPart()
    {
        var next = _spawn.CategoryOf(_spawn.CurrentArrayIndex)?[Sample].Get<RocketParts>();
        return next is { IsLoose: true } ? next : null;
    }

    protected override void ShowPart(RocketParts part) =>
        _hand.Drag(part.SceneObject, _rocket.Transform.Parent!.ToWorld(_rocket.RocketTargetPositions[0]) + _middle);
}
