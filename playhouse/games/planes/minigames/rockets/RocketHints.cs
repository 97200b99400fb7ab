using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand carries a part of the shelf to the rocket, and the top of a complete one back.</summary>
internal sealed class RocketHints : Hints<RocketParts>
{
    internal HintHand _hand = null!;
    internal SpawnController _spawn = null!;
    internal MainRocket _rocket = null!;

    /// <summary>Of those on the shelf, which is no better than the others.</summary>
    private const int Sample = 1;

    /// <summary>After which a child knows what to do.</summary>
    private const int PartsToLearn = 2;

    /// <summary>Above the foot of a part that comes next.</summary>
    private static readonly Vector3 _middle = (0, 0.9f);

    private int _built;

    protected override bool KnowsStep => _built >= PartsToLearn;

    protected override void OnWake() => _rocket._partMoved.Add(isIn =>
    {
        _built += isIn ? 1 : 0;
        NoteRight();
    });

    protected override RocketParts? NextToTouch()
    {
        var next = _spawn.CategoryOf(_spawn.CurrentArrayIndex)?[Sample].Get<RocketParts>() ?? _rocket.Antenna;
        return next is { IsLoose: true } ? next : null;
    }

    protected override void Show(RocketParts part)
    {
        if (part.IsInRocket)
            _hand.Drag(part.SceneObject, _spawn.positions[Sample].SceneObject);
        else
            _hand.Drag(part.SceneObject, _rocket.Transform.Parent!.ToWorld(_rocket.RocketTargetPositions[0]) + _middle);
    }

    protected override void Hide() => _hand.Hide();
}
