namespace Playhouse.Games.Boats;

/// <summary>Two walls that keep the helicopter in the picture.</summary>
public sealed class HelicopterBoundary : Component
{
    internal Transform _leftSideCollider = null!;
    internal Transform _rightSideCollider = null!;

    protected override void OnDestroy() => Stop();

    /// <summary>Puts them at the edges of the picture that a camera of that size shows.</summary>
    public void ResetBoundary(float cameraOrthographicSize)
    {
        Stop();
        var (min, max) = EndsOf(cameraOrthographicSize);
        _leftSideCollider.Position = Transform.Position with { X = min };
        _rightSideCollider.Position = Transform.Position with { X = max };
    }

    /// <summary>Slides them there, so that they push in whatever is outside.</summary>
    public void ResetBoundaryWithDuration(float cameraOrthographicSize, float duration)
    {
        Stop();
        var (min, max) = EndsOf(cameraOrthographicSize);
        _leftSideCollider.MoveXTo(min, duration).InSteps();
        _rightSideCollider.MoveXTo(max, duration).InSteps();
    }

    private void Stop()
    {
        Tweens.Kill(_leftSideCollider);
        Tweens.Kill(_rightSideCollider);
    }

    private static Vector2 EndsOf(float size) =>
        LinkPositionCamera.Instance?.GetCameraMinMaxHorizontalWorldPosition(size) ?? Vector2.Zero;
}
