using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand carries a part to the launch pad.</summary>
internal sealed class LaunchHints : Hints<RocketDrag>
{
    internal HintHand _hand = null!;
    internal RocketConstuctorManager _manager = null!;

    /// <summary>After which a child knows what to do.</summary>
    private const int PartsToLearn = 2;

    /// <summary>Above the foot of a part.</summary>
    private static readonly Vector3 _middle = (0, 0.9f);

    private int _built;

    protected override bool KnowsStep => _built >= PartsToLearn;

    protected override void OnWake() => _manager._partMoved.Add(isPlaced =>
    {
        _built += isPlaced ? 1 : 0;
        NoteRight();
    });

    protected override RocketDrag? NextToTouch()
    {
        var next = _manager.CurrentDepartment.Parts[1];
        // After a flight the camera has to come back first.
        return next is { IsPlaced: false, IsLoose: true } && Goal(next).IsInSight ? next : null;
    }

    protected override void Show(RocketDrag part) => _hand.Drag(part.SceneObject, Goal(part));

    protected override void Hide() => _hand.Hide();

    private static HandTarget Goal(RocketDrag part) => part.Department.Transform.ToWorld(part.Department.endPoint) + _middle;
}
