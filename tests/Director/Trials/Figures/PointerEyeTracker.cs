using Stage;

namespace Director.Trials;

/// <summary>
/// The pupils follow a finger or, when there is none, a butterfly that is near. Each has a point that wanders in its eye;
/// a constraint draws the pupil there, as far as its owner is interested.
/// </summary>
internal sealed class PointerEyeTracker : Component
{
    internal Transform? _butterfly;
    internal float _near = 6;

    // How far a pupil can move in its eye.
    private static readonly Vector2 _room = (0.075f, 0.085f);

    private readonly List<(Transform Point, Vector3 Home, Constraint Pull)> _eyes = [];
    private bool _isWatching;

    protected internal override void OnWake()
    {
        foreach (var name in (string[])["pupil-left", "pupil-right"])
        {
            var pupil = Get<Figure>()!.Part(name);
            var home = pupil.Transform.LocalPosition;
            var point = pupil.Parent!.Add($"{name} point", at: home).Transform;
            _eyes.Add((point, home, pupil.Add(new Constraint(point) { Turns = false, Weight = 0 })));
        }
    }

    protected internal override void OnFrame()
    {
        Vector2? butterfly = _butterfly?.Position;
        Vector2? finger = Touches.Count > 0 ? Camera.Main!.ToWorld(Touches.Position) : null;
        var target = finger ?? butterfly ?? Transform.Position;
        Watch(finger != null || (butterfly != null && Vector2.Distance(target, Transform.Position) < _near));
        foreach (var (point, home, _) in _eyes)
        {
            Vector2 way = point.Parent!.ToLocal(target) - home;
            Vector3 goal = Vector2.Scale(Calc.ClampLength(way, 1), _room);
            point.LocalPosition = Calc.Lerp(point.LocalPosition, home + goal, Clock.FrameTime * 10);
        }
    }

    private void Watch(bool watch)
    {
        if (_isWatching == watch)
            return;
        _isWatching = watch;
        foreach (var (_, _, pull) in _eyes)
        {
            Tweens.Kill(pull);
            pull.WeightTo(watch ? 1 : 0, 0.5f).Ease(Ease.InOutSine);
        }
    }
}
