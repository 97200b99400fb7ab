namespace Playhouse.Gameplay;

/// <summary>What the hand does, one step after the other. It is under way from <see cref="HintHand.BeginGesture"/> on.</summary>
public sealed class HandGesture
{
    private readonly HintHand _hand;
    private readonly Sequence _steps;
    private HandTarget _end;

    internal HandGesture(HintHand hand, Sequence steps, HandTarget start)
    {
        _hand = hand;
        _steps = steps;
        _end = start;
    }

    public HandGesture FadeIn(float seconds = HintHand.FadeTime) => Then(_hand.fingerSprite.FadeTo(1, seconds));

    public HandGesture FadeOut(float seconds = HintHand.FadeTime) => Then(_hand.fingerSprite.FadeTo(0, seconds));

    public HandGesture Down() => Call(_hand.PutDown);

    public HandGesture Up() => Call(_hand.Lift);

    /// <summary>From here on it taps once a second, until <see cref="Down"/> or <see cref="Up"/>.</summary>
    public HandGesture Tap() => Call(() => _hand.fingerAnimator.Set("press"));

    /// <summary>
    /// From here on a pale copy of the thing that it points at comes along, until <see cref="Drop"/>. Only drawn things of the world
    /// have one.
    /// </summary>
    public HandGesture Take()
    {
        var thing = _end;
        var copy = _hand.MakeCopy(thing);
        return Call(() => _hand.Take(copy, thing));
    }

    public HandGesture Drop() => Call(_hand.Drop);

    public HandGesture MoveTo(HandTarget target, float seconds, Ease ease = Ease.OutSine) => Move(target, rise: 0, seconds, ease);

    /// <summary>Moves in an arc over what lies between.</summary>
    /// <param name="rise">The arc's height in pixels.</param>
    public HandGesture MoveOver(HandTarget target, float rise, float seconds) => Move(target, rise, seconds, Ease.InOutSine);

    public HandGesture Rest(float seconds)
    {
        _steps.Interval(seconds);
        return this;
    }

    /// <summary>Runs an action at this point of the gesture.</summary>
    public HandGesture Call(Action action)
    {
        _steps.Call(action);
        return this;
    }

    /// <summary>Repeats all steps without end. Without this the hand stays as the last step leaves it.</summary>
    public void Repeat() => _steps.Endless();

    private HandGesture Move(HandTarget target, float rise, float seconds, Ease ease)
    {
        var from = _end;
        _end = target;
        return Then(Tweens.To(_hand, static _ => 0f, (hand, share) => hand.Place(from, target, share, rise * Arc(share)), 1, seconds)
            .Ease(ease));

        // Steep at both ends, and flat between.
        static float Arc(float share) => 1 - MathF.Pow(2 * share - 1, 4);
    }

    private HandGesture Then(Tween step)
    {
        _steps.Append(step);
        return this;
    }
}
