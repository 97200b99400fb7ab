using Stage;

namespace Director.Trials.Hillside;

/// <summary>Moves the land along with a finger anywhere on it, and lets it glide to a rest.</summary>
internal sealed class SlidingLand : Component, IBeginDrag, IDrag, IEndDrag
{
    internal Transform _land = null!;
    internal float _reach = 6;
    internal float _glide = 0.4f;
    internal readonly SceneEvent _moved = new();

    private float _goal;
    private float _speed;
    private float _grip;
    private bool _isHeld;

    public void OnBeginDrag(PointerEvent pointer)
    {
        // A second finger would tear at the land.
        if (_isHeld)
        {
            pointer.DragTarget = null;
            return;
        }
        _isHeld = true;
        _grip = _land.Position.X - pointer.PointAt().X;
    }

    public void OnDrag(PointerEvent pointer) => GoTo(pointer.PointAt().X + _grip);

    public void OnEndDrag(PointerEvent pointer)
    {
        _isHeld = false;
        GoTo(_land.Position.X + _speed * _glide);
    }

    protected internal override void OnFrame()
    {
        var x = Calc.Damp(_land.Position.X, _goal, ref _speed, _isHeld ? 0.05f : 0.25f, Clock.FrameTime);
        _land.Position = _land.Position.WithX(x);
        _moved.Raise();
    }

    private void GoTo(float x) => _goal = Calc.Clamp(x, -_reach, _reach);
}
