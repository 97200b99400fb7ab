namespace Playhouse.Games.Boats;

/// <summary>Carries one thing through its lane, again and again.</summary>
public sealed class FishingSlot : Component
{
    internal int lineIndex;

    private Vector3 _initialLocalPosition;
    private Quaternion _initialRotation;
    private Vector3 _initialScale;
    private Tween? _movementSequenceX;
    private Tween? _movementSequenceY;

    /// <summary>What it carries.</summary>
    internal FishingObject? fishingObject { get => field.Alive(); set; }

    internal bool hasObjectAtStart { get; set; }

    internal MovementLine currentMovementLine { get; set; } = null!;

    protected override void OnWake() => Initialize();

    protected override void OnDestroy() => StopMovement();

    /// <summary>Its place is where it is now.</summary>
    public void Initialize() =>
        (_initialLocalPosition, _initialRotation, _initialScale) = (Transform.LocalPosition, Transform.LocalRotation, Transform.Scale);

    public void ResetObject()
    {
        StopMovement();
        (Transform.LocalPosition, Transform.LocalRotation, Transform.Scale) = (_initialLocalPosition, _initialRotation, _initialScale);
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

    /// <param name="onComplete">At the end of each way.</param>
    public void MoveBetweenPoints(Vector3 from, Vector3 to, float duration, Action onComplete)
    {
        _movementSequenceX?.Kill();
        Transform.Position = Transform.Position with { X = from.X };
        _movementSequenceX = Transform.MoveXTo(to.X, duration).Ease(Ease.Linear).Endless().OnLoop(onComplete);
    }

    public void MoveUpDown(float distance, float duration)
    {
        _movementSequenceY?.Kill();
        _movementSequenceY = Transform.MoveLocalYTo(_initialLocalPosition.Y + distance, duration).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    public Vector3 GetSpawnPoint() => currentMovementLine.SpawnPoint.Position;

    public Vector3 GetDestinationPoint() => currentMovementLine.DestinationPoint.Position;

    public static float GetHorizontalMoveTime(Vector3 from, Vector3 to, float speed) => Vector2.Distance(from, to) / speed;
}
