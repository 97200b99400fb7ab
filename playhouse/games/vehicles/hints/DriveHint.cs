using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>
/// The hand presses where a finger drives a vehicle. It stays down, also beside the child's own finger, until the vehicle has come on for a
/// good stretch. As long as that stands all the while, the hand lifts and presses anew: some fingers need that too. A child who drives back
/// on purpose can do without it.
/// </summary>
internal abstract class DriveHint<T> : Hints<T> where T : Component
{
    internal HintHand _hand = null!;

    /// <summary>Seen while the hand's finger is down: it keeps pressing, and doesn't tap.</summary>
    internal SceneObject _press = null!;

    // In units: of a child who can do without the hand.
    private const float Progress = 5;

    // In seconds.
    private const float PressDuration = 4;
    private const float LiftedTime = 0.6f;

    /// <summary>Where the vehicle was at its last progress.</summary>
    private float _progressPlace;
    private float _stillTime;

    /// <summary>In pixels of the picture.</summary>
    protected abstract Vector2 Pedal { get; }

    /// <summary>How far the vehicle has come, in units. Null while there is none on its way.</summary>
    protected abstract float? Way { get; }

    /// <summary>It drives on.</summary>
    protected abstract bool IsGoing { get; }

    /// <summary>A finger takes it back, and it doesn't only roll.</summary>
    protected abstract bool IsDrivenBack { get; }

    /// <summary>If it is let go now, it rolls back.</summary>
    protected virtual bool MayRollBack => false;

    /// <summary>At the edge, too, a finger that lies still drives.</summary>
    protected override bool IsChildAtRest => Touches.Count == 0;

    /// <summary>Units for which the hand leads a child, once it has come.</summary>
    private protected virtual float LedWay => 90;

    /// <summary>Units that count as a way back: more than there are from the start to what bars the way behind it.</summary>
    private protected virtual float LeastWayBack => 25;

    protected override void OnLateFrame()
    {
        if (Way is not { } way)
            return;
        var hasComeOn = way > _progressPlace + (NeedsHelp ? LedWay : Progress) && !(NeedsHelp && MayRollBack);
        if (hasComeOn || (IsDrivenBack && way < _progressPlace - LeastWayBack))
        {
            _progressPlace = way;
            ReportSuccess();
        }
        _stillTime = Shown != null && !IsGoing ? _stillTime + Clock.FrameTime : 0;
    }

    protected override void Show(T vehicle)
    {
        _stillTime = 0;
        _press.Active = false;
        _hand.BeginGesture(HandTarget.AtPixel(Pedal))
            .FadeIn().Call(Press).Rest(PressDuration).Call(LiftIfStill).Rest(LiftedTime).Repeat();
        CallForHelp();
    }

    protected override void Hide()
    {
        _hand.Hide();
        _press.Active = false;
    }

    private void Press()
    {
        if (_press.Active)
            return;
        _press.Active = true;
        _hand.PutDown();
    }

    private void LiftIfStill()
    {
        if (_stillTime < PressDuration / 2)
            return;
        _press.Active = false;
        _hand.Lift();
    }
}
