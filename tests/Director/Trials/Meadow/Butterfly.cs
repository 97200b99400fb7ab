using Stage;

namespace Director.Trials;

/// <summary>Flies from flower to flower, and off to another one when it is touched.</summary>
internal sealed class Butterfly : Component, IPointerDown
{
    internal Vector2[] _flowers = [Vector2.Zero];
    internal SoundClip? _flutter;

    private const float Reached = 0.15f;

    private ClipPlayer _wings = null!;
    private Vector2 _goal;
    private Vector3 _speed;
    private float _rest;

    protected internal override void OnWake()
    {
        _wings = SceneObject.Add(new ClipPlayer { First = Movements.Fly });
        _goal = Chance.Pick(_flowers);
        Transform.Position = _goal;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _flutter?.PlayOnce();
        FlyOn();
    }

    protected internal override void OnFrame()
    {
        var isResting = Vector2.Distance(Transform.Position, _goal) < Reached;
        _wings.Speed = isResting ? 0.35f : 1;
        if (isResting && (_rest -= Clock.FrameTime) < 0)
            FlyOn();

        // A little up and down on the way: butterflies never fly straight.
        var flutter = isResting ? 0 : 0.5f * MathF.Sin(Clock.Time * 5);
        Transform.Position = Calc.Damp(Transform.Position, _goal + new Vector2(0, flutter), ref _speed, 1.1f, Clock.FrameTime);
        Transform.Angle = Calc.Clamp(-_speed.X * 9, -28, 28);
    }

    private void FlyOn()
    {
        var before = _goal;
        while (_goal == before && _flowers.Length > 1)
            _goal = Chance.Pick(_flowers);
        _rest = Chance.Range(1.5f, 4);
    }
}
