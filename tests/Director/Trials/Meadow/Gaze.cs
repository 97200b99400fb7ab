using Stage;

namespace Director.Trials;

/// <summary>The eyes, and a little the whole face, follow the pointer.</summary>
internal sealed class Gaze : Component
{
    internal SceneObject[] _pupils = [];
    internal SceneObject _face = null!;
    internal float _pupilWay = 0.1f;
    internal float _faceWay = 0.07f;
    internal float _time = 0.18f;

    // The pointer this far away is looked at from the corner of the eye.
    private const float Far = 5;

    private Vector3[] _homes = [];
    private Vector3 _faceHome;
    private Vector3 _look;
    private Vector3 _speed;

    protected internal override void OnWake()
    {
        _homes = [.. _pupils.Select(p => p.Transform.LocalPosition)];
        _faceHome = _face.Transform.LocalPosition;
    }

    protected internal override void OnLateFrame()
    {
        Vector2 way = Camera.Main!.ToWorld(Touches.Position) - _face.Transform.Position;
        _look = Calc.Damp(_look, Calc.ClampLength(way / Far, 1), ref _speed, _time, Clock.FrameTime);
        for (var i = 0; i < _pupils.Length; i++)
            _pupils[i].Transform.LocalPosition = _homes[i] + _look * _pupilWay;
        _face.Transform.LocalPosition = _faceHome + _look * _faceWay;
    }
}
