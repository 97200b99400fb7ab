namespace Playhouse.Games.Planes;

/// <summary>Switches on one of several things below it each time that it appears, in turn.</summary>
public sealed class ChildCycler : Component
{
    /// <summary>What to show, in turn. A thing that is listed more often comes more often.</summary>
    internal SceneObject[] _turns = [];

    private int _next;

    protected override void OnWake() => _next = Chance.Range(0, _turns.Length);

    protected override void OnEnable()
    {
        var shown = _turns[_next++ % _turns.Length];
        foreach (var thing in _turns)
            thing.Active = thing == shown;
    }
}
