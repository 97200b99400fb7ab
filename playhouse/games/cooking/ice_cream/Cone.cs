using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A cone from its first ball to the last bite.</summary>
internal sealed class Cone : Component
{
    internal ConfigurableObjectsStack _stack = null!;
    internal Dish _dish = null!;
    internal Delivery _delivery = null!;
    internal StackReactionDispatcher _reaction = null!;
    internal SequencedDelayedAnimationPlayer _licks = null!;
    internal Transform _picture = null!;

    private const float ToMouthTime = 0.2f;

    /// <summary>Most seconds for one ball, and for a whole tower, since the guest chews no longer.</summary>
    private const float LongestLick = 0.16f, LongestMeal = 0.65f;

    /// <summary>Distance in units from the mouth down to the ball that is licked.</summary>
    private const float BelowMouth = 0.45f;

    public bool IsEmpty => _stack.GetObjectsStack().Count == 0;

    public bool IsFull => _stack.GetObjectsStack().Count == ConeFactory.MaxBalls;

    protected override void OnWake() => _dish._served.Add(BeEaten);

    /// <summary>Squashes the cone for a moment, to show where balls belong.</summary>
    public void Beckon() => BallFactory.Squash(_picture);

    /// <summary>Wiggles to show that it is empty and stays.</summary>
    public void Wiggle()
    {
        Tweens.Finish(_picture);
        _picture.PunchTurn(9, 0.6f, swings: 6);
    }

    /// <summary>Lets the guest lick the cone behind the counter, from the top down.</summary>
    private void BeEaten(SceneObject guest)
    {
        _reaction.Freeze(guest);

        var balls = _stack.GetObjectsStack().Count;
        var lick = MathF.Min(LongestLick, LongestMeal / (balls + 1));
        _licks._scaleData = new ScalingBehaviourData { _oncePieceScaleDuration = lick };
        Vector2 mouth = guest.Get<Figure>()!.Part("mouth-place").Transform.Position;
        var hand = _delivery._hand.Transform;
        var last = mouth - new Vector2(0, BelowMouth);
        new Sequence()
            .Append(hand.MoveTo(last - new Vector2(0, BallFactory.Step * balls), ToMouthTime))
            .Call(_licks.BeginScale)
            .Append(hand.MoveTo(last, lick * (balls + 1)).Ease(Ease.Linear))
            .BoundTo(this);
    }
}
