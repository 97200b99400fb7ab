namespace Playhouse.Games.Cars;

/// <summary>A child who jumps in the snow, falls, and slides away.</summary>
public sealed class SnowKidsAnimation : Component
{
    // In the parent's own units.
    internal Vector2 jumpPoint;
    internal Vector2 fallPoint;
    internal Vector2 movePoint;

    /// <summary>The jump is a somersault.</summary>
    internal bool shouldRotate;

    private const float SlideSeconds = 10;

    private bool _isAnimate;

    public void Jump()
    {
        Transform.MoveLocalTo(jumpPoint, 0.5f);
        if (shouldRotate)
            Transform.TurnBy(Transform.Scale.X > 0 ? -360 : 360, 1.5f);
    }

    public void Fall() => Transform.MoveLocalTo(fallPoint, 1.2f);

    public void Move()
    {
        if (_isAnimate)
            return;
        _isAnimate = true;
        Tweens.Kill(Transform);
        Transform.MoveLocalTo(movePoint, SlideSeconds).OnDone(SceneObject.Destroy);
        Transform.ScaleTo(0, SlideSeconds);
    }
}
