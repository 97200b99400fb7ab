using Stage;

namespace Director.Trials;

/// <summary>Moves along with the camera by a share of its way, and so looks far away.</summary>
internal sealed class Parallax : Component
{
    internal Transform _camera = null!;
    internal float _share = 0.7f;

    private Vector3 _home;

    protected internal override void OnWake() => _home = Transform.Position;

    protected internal override void OnLateFrame() => Transform.Position = _home + (_camera.Position * _share).WithZ(0);
}
