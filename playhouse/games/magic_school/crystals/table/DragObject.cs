namespace Playhouse.Games.MagicSchool;

/// <summary>A crystal. It moves by itself between the places on which it can lie.</summary>
public sealed class DragObject : Component
{
    internal DropObjectColor color;

    /// <summary>The place of the crystal, also while it still moves there: at first one in the chest, for a mere picture none.</summary>
    internal PositionToDrop? currentDropPosition;

    /// <summary>Units by which it bounces on the plate.</summary>
    private const float Bounce = 0.15f;

    private const float SwirlSeconds = 1.5f;

    /// <summary>Radians a second.</summary>
    private const float SwirlSpeed = 15;

    private static readonly Vector3 _swirlCenter = (0, -1.5f, 0);

    private PositionToDrop? _startDropPosition;
    private Sequence? _tweenSequence;

    public SpriteRenderer sprite { get; private set; } = null!;

    public PositionToDrop? StartDropPosition => _startDropPosition;

    public bool IsInChest => currentDropPosition is { IsOnPlate: false };

    public bool IsOnPlate => currentDropPosition is { IsOnPlate: true };

    protected override void OnWake()
    {
        sprite = Get<SpriteRenderer>()!;
        _startDropPosition = currentDropPosition;
        _startDropPosition?.layerOrder = sprite.Order;
    }

    /// <summary>Puts the crystal back at once to where it was at first, whatever it is doing.</summary>
    public void ResetDragObject()
    {
        if (_startDropPosition is not { } start)
            return;
        _tweenSequence?.Kill();
        currentDropPosition = start;
        Transform.Position = start.Transform.Position;
        Transform.Scale = start.Transform.Scale;
        Transform.Rotation = start.Transform.Rotation;
        sprite.Order = start.LayerOrder;
    }

    /// <summary>Exchanges the places of two crystals in the chest. Only for one color: nobody can tell them apart.</summary>
    internal void ExchangeStart(DragObject other) =>
        (_startDropPosition, other._startDropPosition) = (other._startDropPosition, _startDropPosition);

    /// <summary>Ends the move of the crystal at once, with all that follows.</summary>
    public void KillTween() => _tweenSequence?.Finish();

    public void MoveToDropPosition(float seconds, Action? onComplete = null)
    {
        KillTween();
        Settle(Approach(seconds), onComplete);
    }

    /// <summary>Moves the crystal onto its place, where it bounces once.</summary>
    /// <param name="seconds">Of each of three steps.</param>
    public void DropDownWithAnimation(float seconds, Action? onComplete = null)
    {
        KillTween();
        var place = currentDropPosition!.Transform.Position;
        Settle(Approach(seconds)
            .Append(Transform.MoveTo(place + (0, Bounce, 0), seconds))
            .Append(Transform.MoveTo(place, seconds))
            .Ease(Ease.InSine), onComplete);
    }

    public void MoveToPosition(Vector3 position, float seconds, Action? onComplete = null, Ease ease = Ease.OutQuad)
    {
        KillTween();
        _tweenSequence = new Sequence().Append(Transform.MoveTo(position, seconds).Ease(ease)).OnDone(onComplete);
    }

    /// <summary>Whirls the crystal away into nothing.</summary>
    public void TornadoMove()
    {
        KillTween();
        var angle = Vector3.Distance(Transform.LocalPosition, _swirlCenter);
        _tweenSequence = new Sequence()
            .Append(Transform.MoveLocalTo(_swirlCenter, SwirlSeconds).Ease(Ease.Linear))
            .Join(Transform.ScaleTo(0, SwirlSeconds).Ease(Ease.Linear))
            .OnUpdate(() =>
            {
                angle += Clock.FrameTime * SwirlSpeed;
                // The height at which the straight way is now.
                var radius = Transform.LocalPosition.Y;
                Transform.LocalPosition = _swirlCenter + new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0) * radius;
            });
    }

    private Sequence Approach(float seconds)
    {
        var place = currentDropPosition!.Transform;
        return new Sequence()
            .Append(Transform.MoveTo(place.Position, seconds).Ease(Ease.Linear))
            .Join(Transform.ScaleTo(place.Scale, seconds).Ease(Ease.Linear))
            .Join(Transform.TurnTo(place.Angles, seconds).Ease(Ease.Linear));
    }

    private void Settle(Sequence move, Action? onComplete) =>
        _tweenSequence = move.OnDone(onComplete).OnDone(() => sprite.Order = currentDropPosition!.LayerOrder);
}
