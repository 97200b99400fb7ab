/*
 * Tells play from idleness by the touches on the screen, and raises an event for each. Hero's
 * OnFrame calls FollowActivity, which works with two flags: a touch clears both, its end sets both
 * and restarts the clock, and a long enough pause makes him bored. ResetActivity goes back to the
 * start of a pause, as when he is enabled or has come on board.
 */
namespace Playhouse.Games.Boats;

// Whether the child plays with him.
public sealed partial class Hero
{
    /// <summary>Set while the boat is the child's. Nobody is bored on the way to the berth.</summary>
    internal bool canChangeActivityState
    {
        get;
        set
        {
            // FollowActivity returns at once while this is false, so a boredom already shown has
            // to be ended here.
            field = value;
            if (!value)
                SetBoolAnimation(_isBored, false);
        }
    }

    /// <summary>Seconds without a touch.</summary>
    private const float BoredAfter = 7;
    private const int WaysToBeBored = 3;

    private static readonly NameId _isBored = "isBored";
    private static readonly PerRun<SceneEvent> _onActivityAction = new(static () => new());
    private static readonly PerRun<SceneEvent> _onInactivityAction = new(static () => new());

    private bool _canBeActive = true;
    private bool _canBeInactive;
    private bool _touchBegan;
    private float _timeEndTapOrDrag;

    /// <summary>A touch begins after a pause.</summary>
    public static IEventSource<Action> onActivityAction => _onActivityAction.Value;

    /// <summary>He is bored, and again every seven seconds.</summary>
    public static IEventSource<Action> onInactivityAction => _onInactivityAction.Value;

    public void ResetActivity()
    {
        CanBeInactive();
        SetBoolAnimation(_isBored, false);
    }

    public void CanBeInactive()
    {
        _canBeActive = _canBeInactive = true;
        _timeEndTapOrDrag = Clock.Time;
    }

    public void OnActivity()
    {
        _onActivityAction.Value.Raise();
        // With both flags down, a finger that stays on the screen raises the event once, not on
        // each frame.
        _canBeActive = _canBeInactive = false;
        SetBoolAnimation(_isBored, false);
    }

    public void OnInactivity()
    {
        _onInactivityAction.Value.Raise();
        _canBeActive = true;
        SetIntAnimation(_random, Chance.Range(0, WaysToBeBored));
        SetBoolAnimation(_isBored, true);
        // _canBeInactive stays set, so the restarted clock brings the next boredom: a touch that
        // ended at 20 s bores him past 27 and again past 34.
        _timeEndTapOrDrag = Clock.Time;
    }

    private void FollowActivity()
    {
        if (!canChangeActivityState)
            return;
        if (Touches.Count > 0 && _canBeActive)
        {
            _touchBegan = true;
            OnActivity();
        }
        else if (Touches.Count == 0 && _touchBegan)
        {
            _touchBegan = false;
            CanBeInactive();
        }
        else if (_canBeInactive && Clock.Time > _timeEndTapOrDrag + BoredAfter)
        {
            OnInactivity();
        }
    }
}
