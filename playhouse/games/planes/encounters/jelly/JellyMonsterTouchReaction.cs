namespace Playhouse.Games.Planes;

/// <summary>Wiggles at the first two taps. The third one frees the plane.</summary>
public sealed class JellyMonsterTouchReaction : JellyMonsterBehaviour
{
    /// <summary>The part that wiggles.</summary>
    internal Transform _jellyRotation = null!;

    // The first swing, in seconds and degrees. All swings together are shorter than the pause between two taps of a small child.
    internal float _initWiggleDuration = 0.11f;
    internal float _initDegree = 12;

    /// <summary>The area in which taps count.</summary>
    internal Collider _collider = null!;

    private const int _neededAmountOfTouches = 3;

    /// <summary>How much less each swing is than the one before.</summary>
    private const float Fading = 1.5f;

    /// <summary>A swing below this ends the wiggle, in degrees.</summary>
    private const float _angleToAbortWiggle = 4;

    private int _counter;
    private bool _canTouch;
    private float _degree;
    private float _wiggleDuration;
    private Tween? _wiggleTweener;

    protected override void OnEnable()
    {
        _counter = 0;
        _canTouch = true;
        _degree = _initDegree;
        _wiggleDuration = _initWiggleDuration;
        _collider.Enabled = true;
        ListenUntilDisabled(Gestures.TouchStart, BeginTouch);
    }

    protected override void OnDisable()
    {
        _collider.Enabled = false;
        _wiggleTweener?.Kill();
        _jellyRotation.TurnLocalTo(0, _initWiggleDuration);
    }

    private void BeginTouch(Gesture gesture)
    {
        if (!_canTouch || gesture.Picked != SceneObject && gesture.Picked != Mediator?.PlaneHitTrigger.Alive()?.SceneObject)
            return;
        _canTouch = false;
        if (_counter == _neededAmountOfTouches - 1)
        {
            _counter = 0;
            Send(JellyMonsterAction.Touch_Counter_Completed);
            return;
        }
        Wiggle();
        Send(JellyMonsterAction.Wiggle);
    }

    private void Wiggle()
    {
        _wiggleTweener?.Kill();
        _wiggleTweener = _jellyRotation.TurnLocalTo(_degree, _wiggleDuration).OnDone(SwingBack);
    }

    private void SwingBack()
    {
        _degree /= -Fading;
        _wiggleDuration /= Fading;
        if (MathF.Abs(_degree) >= _angleToAbortWiggle)
            Wiggle();
        else
            EndWiggle();
    }

    private void EndWiggle()
    {
        _wiggleTweener = _jellyRotation.TurnLocalTo(0, _wiggleDuration);
        _canTouch = true;
        _counter++;
        _initDegree = -_initDegree;
        _degree = _initDegree;
        _wiggleDuration = _initWiggleDuration;
    }
}
