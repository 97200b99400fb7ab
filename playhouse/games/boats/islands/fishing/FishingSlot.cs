/*
 * Moves its Transform with two separate tweens, x in the world and y in the parent, so that it can
 * cross its lane and bob at once. A new move kills the one before it on the same axis only;
 * StopMovement ends both, also on reset and destruction. The lane must be set before its end
 * points are asked for.
 */
namespace Playhouse.Games.Boats;

/// <summary>Carries one thing through its lane, again and again, and bobs.</summary>
public sealed class FishingSlot : Component
{
    internal int lineIndex;

    private LocalPose _initialPose;
    private Tween? _movementSequenceX;
    private Tween? _movementSequenceY;

    /// <summary>What it carries.</summary>
    internal FishingObject? fishingObject { get => field.Alive(); set; }

    internal MovementLine currentMovementLine { get; set; } = null!;

    protected override void OnWake() => Initialize();

    protected override void OnDestroy() => StopMovement();

    /// <summary>From now on <see cref="ResetObject"/> brings it back to where it is now.</summary>
    public void Initialize() => _initialPose = LocalPose.Of(Transform);

    public void ResetObject()
    {
        StopMovement();
        _initialPose.ApplyTo(Transform);
    }

    public void StopMovement()
    {
        _movementSequenceX?.Kill();
        _movementSequenceY?.Kill();
    }

    public void MoveTowardsPoint(Vector3 destination, float duration, Action onComplete)
    {
        _movementSequenceX?.Kill();
        _movementSequenceX = Transform.MoveXTo(destination.X, duration).Ease(Ease.Linear).OnDone(onComplete);
    }

    /// <param name="onComplete">Called at the end of each way.</param>
    public void MoveBetweenPoints(Vector3 from, Vector3 to, float duration, Action onComplete)
    {
        _movementSequenceX?.Kill();
        // The tween is given only its end, so the start has to be set before it is made.
        Transform.Position = Transform.Position with { X = from.X };
        _movementSequenceX = Transform.MoveXTo(to.X, duration).Ease(Ease.Linear).Endless().OnLoop(onComplete);
    }

    public void MoveUpDown(float distance, float duration)
    {
        _movementSequenceY?.Kill();
        // Measured from the stored pose, not the present height, so repeated calls don't add up:
        // from 1 with a distance of 0.2 it heads for 1.2.
        _movementSequenceY = Transform.MoveLocalYTo(_initialPose.Position.Y + distance, duration)
            .Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    public Vector3 GetSpawnPoint() => currentMovementLine.SpawnPoint.Position;

    public Vector3 GetDestinationPoint() => currentMovementLine.DestinationPoint.Position;

    /// <summary>
    /// Depth doesn't count. 12 units at speed 3 take 4 seconds; the speed must not be 0.
    /// </summary>
    public static float GetHorizontalMoveTime(Vector3 from, Vector3 to, float speed) => Vector2.Distance(from, to) / speed;
}
