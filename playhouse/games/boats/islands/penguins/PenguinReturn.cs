namespace Playhouse.Games.Boats;

/// <summary>
/// Brings home a penguin that has left the picture, or that no finger has taken for a while. It sits on a part of the penguin's drawing,
/// which tells whether it is seen.
/// </summary>
public sealed class PenguinReturn : Component
{
    // Units from the middle of the picture. One that is between the two above it comes down by itself.
    private const float TooFar = 15;
    private const float NearMiddle = 5;

    /// <summary>How long it swims about, or lies on the ice, before it hops home.</summary>
    private const float FreeSeconds = 2.2f;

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
        else if (_freeSeconds > FreeSeconds)
            _penguinDrag.HopHome();
    }

    private void BringBack()
    {
        var (dx, dy) = (_penguinDrag.GetDistanceWithCameraX(), _penguinDrag.GetDistanceWithCameraY());
        // Only while it rises: stopped in every frame it would hang there.
        if (dy > TooFar && _penguinDrag.rigid!.Velocity.Y > 0)
            _penguinDrag.ResetRigidbody(isKinematic: false);
        if (dy < -TooFar || MathF.Abs(dx) > TooFar || MathF.Abs(dy) <= NearMiddle)
            _penguinDrag.ComeBack();
    }
}
