/*
 * Eases its object towards a goal every frame; the goal starts where the object stands, follows
 * the finger's point during a drag, and gets a slow bob on top.
 */
using Stage;

namespace Director.Trials;

/// <summary>Hovers, and follows the finger that takes it.</summary>
internal sealed class Wand : Component, IDrag
{
    private Vector3 _goal;
    private Vector3 _speed;

    protected internal override void OnStart() => _goal = Transform.Position;

    public void OnDrag(PointerEvent pointer) => _goal = pointer.PointAt(0);

    protected internal override void OnFrame()
    {
        var hover = new Vector3(0, MathF.Sin(Clock.Time * 2) * 0.15f);
        Transform.Position = Calc.Damp(Transform.Position, _goal + hover, ref _speed, 0.1f, Clock.FrameTime);
    }
}
