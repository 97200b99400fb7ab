namespace Playhouse.Games.Boats;

/// <summary>
/// Brings back a penguin that has left the picture, or that nobody takes out of the water. It sits on a part of its drawing.
/// </summary>
public sealed class PenguinReturn : Component
{
    /// <summary>From the middle of the picture. What is farther up than the first, and lower than the second, still falls.</summary>
    private const float TooFar = 15;
    private const float NearMiddle = 5;

    /// <summary>For which it swims about, or lies on the ice.</summary>
    private const float PlaySeconds = 2.2f;

    private SpriteRenderer _spriteRenderer = null!;
    private PenguinDrag _penguinDrag = null!;
    private float _freeSeconds;

    private bool IsFree => _penguinDrag is { isOnIsland: false, isDropped: false, isComingBack: false, IsTouching: false };

    protected override void OnWake() => (_spriteRenderer, _penguinDrag) = (Get<SpriteRenderer>()!, SceneObject.GetAbove<PenguinDrag>()!);

    protected override void OnFrame()
    {
        var isSeen = _spriteRenderer.IsVisible;
        _freeSeconds = IsFree && isSeen ? _freeSeconds + Clock.FrameTime : 0;
        if (IsFree && !isSeen)
            BringBack();
        else if (_freeSeconds > PlaySeconds)
            _penguinDrag.HopHome();
    }

    private void BringBack()
    {
        var (dx, dy) = (_penguinDrag.GetDistanceWithCameraX(), _penguinDrag.GetDistanceWithCameraY());
        // Only once: stopped in each frame it would hang there.
        if (dy > TooFar && _penguinDrag.rigid!.Velocity.Y > 0)
            _penguinDrag.ResetRigidbody(isKinematic: false);
        if (dy < -TooFar || MathF.Abs(dx) > TooFar || MathF.Abs(dy) <= NearMiddle)
            _penguinDrag.ComeBack();
    }
}
