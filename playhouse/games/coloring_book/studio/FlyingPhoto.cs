namespace Playhouse.Games.ColoringBook;

/// <summary>
/// A photo that flies off, shrinking to nothing, and takes the veil behind it along. Switched on again, it is back in its place.
/// </summary>
internal sealed class FlyingPhoto : Component, IPointerDown
{
    internal UiGroup _veil = null!;
    internal readonly SceneEvent _tapped = new();

    /// <summary>How long it flies, in seconds.</summary>
    public const float Duration = 0.45f;

    private Vector2 _place;

    protected override void OnWake() => _place = SceneObject.Rect.AnchoredPosition;

    protected override void OnDisable()
    {
        Tweens.Kill(Transform);
        SceneObject.Rect.AnchoredPosition = _place;
        _veil.Alpha = 1;
    }

    public void OnPointerDown(PointerEvent pointer) => _tapped.Raise();

    public Wait FlyTo(Vector2 goal)
    {
        Tweens.Kill(Transform);
        _veil.FadeTo(0, Duration);
        // In a bow, as the two don't keep step.
        Transform.MoveXTo(goal.X, Duration).Ease(Ease.InOutSine);
        Transform.MoveYTo(goal.Y, Duration).Ease(Ease.InQuad);
        return Transform.ScaleTo(0, Duration).Ease(Ease.InQuad);
    }
}
