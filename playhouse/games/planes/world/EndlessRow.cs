namespace Playhouse.Games.Planes;

/// <summary>Goes on with the camera by whole pictures, so that a row of them has no end.</summary>
internal sealed class EndlessRow : Component
{
    internal required Transform _camera;

    /// <summary>The width of one picture, in units.</summary>
    internal required float _width;

    protected override void OnLateFrame() =>
        Transform.SetPositionX(MathF.Round(_camera.Position.X / _width) * _width);
}
