using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

// It lets go when it is too long, and becomes as at first when the car or the road leaves it.
public sealed partial class GooSegment
{
    private const float SnapSeconds = 0.1f;

    private bool _isListening;

    public int unsticksCounter { get; private set; }

    /// <summary>It isn't snapping back just now.</summary>
    public bool isUnstickComplete { get; private set; } = true;

    /// <summary>Snaps back, and is sticky again.</summary>
    public void UnStick()
    {
        if (!isUnstickComplete || stickTrigger is not { } end)
            return;
        isUnstickComplete = IsOnCar = false;
        end.ResetParent();
        Tweens.Kill(end.Transform);
        end.Transform.MoveLocalTo(_startStickTrigger.Transform.LocalPosition, SnapSeconds).OnDone(() =>
        {
            end.MoveToLastPosition(EndUnStick, SnapSeconds);
            SoundsPlayer.instance?.PlaySoundOneShot(unstickSound);
        });
    }

    /// <summary>Makes the sticky end's present place the one to which it returns.</summary>
    public void Break() => stickTrigger?.Init();

    public void ToStartPoint(Action onComplete) => Glide(_endStickTrigger, _startStickTrigger, onComplete);

    public void ToEndPoint(Action onComplete) => Glide(_startStickTrigger, _endStickTrigger, onComplete);

    /// <summary>Puts the whole strand back to how it was at first, with a splash.</summary>
    public void ReturnYourGooSegmants()
    {
        _startStickTrigger.ShowParticle();
        ResetSignal();
        unsticksCounter = 0;
    }

    public void ResetSignal()
    {
        ResetSegment();
        resetSignalAction?.Invoke(this);
    }

    public void ResetSegment()
    {
        _startStickTrigger.ResetTrigger();
        _endStickTrigger.ResetTrigger();
        stickTrigger = _originStickTrigger;
        _isConnected = _originIsConnected;
        _width = _originWidth;
        isUnstickComplete = true;
        IsOnCar = false;
        StopListening();
    }

    private static void Glide(GooStickTrigger end, GooStickTrigger to, Action onComplete) =>
        end.Transform.MoveLocalTo(to.Transform.LocalPosition, SnapSeconds).OnDone(onComplete);

    private void EndUnStick()
    {
        isUnstickComplete = true;
        unsticksCounter++;
        if (_unsticksToDestroy < 1 || unsticksCounter < _unsticksToDestroy)
            stickTrigger!.IsActive = true;
        else
            ReturnYourGooSegmants();
    }

    private void Listen()
    {
        if (_isListening)
            return;
        _isListening = true;
        CarWheel.instance?.onCarInLoop.Add(ReturnYourGooSegmants);
        _trackPieceParent?.OnDisabledScene += ReturnYourGooSegmants;
    }

    private void StopListening()
    {
        if (!_isListening)
            return;
        _isListening = false;
        CarWheel.instance?.onCarInLoop.Remove(ReturnYourGooSegmants);
        _trackPieceParent?.OnDisabledScene -= ReturnYourGooSegmants;
    }

    /// <summary>The car outlives the scene, and would take an end along.</summary>
    private void LeaveCar()
    {
        ResetSignal();
        Enabled = false;
    }
}
