namespace Playhouse.Games.Boats;

/// <summary>Brings back a penguin that has left the picture. It sits on a part of its drawing.</summary>
public sealed class PenguinReturn : Component
{
    /// <summary>From the middle of the picture. What is farther up than the first, and lower than the second, still falls.</summary>
    private const float TooFar = 15;
    private const float NearMiddle = 5;

    private SpriteRenderer _spriteRenderer = null!;
    private PenguinDrag _penguinDrag = null!;

    protected override void OnWake() => (_spriteRenderer, _penguinDrag) = (Get<SpriteRenderer>()!, SceneObject.GetAbove<PenguinDrag>()!);

    protected override void OnFrame()
    {
        if (_penguinDrag.isOnIsland || _penguinDrag.isComingBack || _penguinDrag.IsTouching || _spriteRenderer.IsVisible)
            return;
        var (dx, dy) = (_penguinDrag.GetDistanceWithCameraX(), _penguinDrag.GetDistanceWithCameraY());
        if (dy > TooFar)
            _penguinDrag.ResetRigidbody(isKinematic: false);
        if (dy < -TooFar || MathF.Abs(dx) > TooFar || MathF.Abs(dy) <= NearMiddle)
            _penguinDrag.ComeBack();
    }
}
