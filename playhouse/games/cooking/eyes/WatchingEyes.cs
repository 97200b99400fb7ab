/*
 * Turns signals into movement of a guest's pupils. Enabling switches the constraints on and raises
 * their weight to 1; disabling lowers it to 0 and then switches them off. In between, each OnWatch
 * signal moves the pupils a little, within limits that are worked out at the start and stored.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A guest's pupils follow what the child carries.</summary>
public sealed class WatchingEyes : EyeTracker, IResettableBehaviour
{
    /// <summary>Whether they watch whenever all eyes are asked to.</summary>
    internal bool _useSignalsForEnable;
    internal WatchingEyesData _data = new();

    private const float MaxConstraintWeight = 1;
    private const float MinConstraintWeight = 0;

    private float _semiMajorAxisDistance;
    private float _semiMinorAxisDistance;

    private static WatchingEyesChannel Channel => Bus.GetChannel<WatchingEyesChannel>();

    private static MiniGamesChannel.ReturnBeganSignal ReturnBegan =>
        Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.ReturnBeganSignal>();

    protected override void OnEnable()
    {
        // Watch hears each position whatever _useSignalsForEnable says; that flag only decides
        // whether the two signals below turn the constraints on and off.
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnWatch>(), Watch);
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnEnableWatch>(), EnableWatching);
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnDisableWatch>(), DisableWatching);
        ListenUntilDisabled(ReturnBegan, ForceDisableWatch);
    }

    protected override void OnStart()
    {
        ResetConstraints();
        ToggleConstraints(false);
        CalculateEllipsoidAxisDistances();
    }

    protected override void OnPause(bool paused)
    {
        // Acts on resuming only: a watch that was under way is dropped, and begins again with the
        // next enabling.
        if (paused)
            return;
        ResetToDefault();
        ToggleConstraints(false);
    }

    /// <summary>Calculates how far the pupils may go at the present scale.</summary>
    public void CalculateEllipsoidAxisDistances()
    {
        // With the default distance of 0.275 and a vertical scale of 2, the major axis becomes
        // 0.55, and the minor one follows from it and the eccentricity. Both are stored, so a
        // change of scale has no effect until this is called again.
        _semiMajorAxisDistance = _data.SemiMajorAxisDistance * Transform.Scale.Y;
        _semiMinorAxisDistance = SemiMinorAxis(_semiMajorAxisDistance, _data.Eccentricity);
    }

    /// <summary>Moves each pupil by a frame's share of its way.</summary>
    public void Watch(Vector2 position) =>
        LookAt(position, _semiMajorAxisDistance, _semiMinorAxisDistance, Calc.Clamp01(Clock.FrameTime * _data.Speed));

    public void EnableWatching()
    {
        if (_useSignalsForEnable)
            EnableWatch();
    }

    public void DisableWatching()
    {
        if (_useSignalsForEnable)
            DisableWatch();
    }

    /// <summary>
    /// Skips the check of _useSignalsForEnable, so a return also ends the watching of guests that
    /// were enabled directly through EnableWatch.
    /// </summary>
    public void ForceDisableWatch() => DisableWatch();

    public void EnableWatch()
    {
        ToggleConstraints(true);
        UpdateConstraintsWeight(MaxConstraintWeight, _data.Duration);
    }

    /// <summary>
    /// The constraints stay on until the weight has reached 0, as switching them off at once would
    /// cut the turn back short.
    /// </summary>
    public void DisableWatch() => UpdateConstraintsWeight(MinConstraintWeight, _data.Duration, () => ToggleConstraints(false));

    /// <param name="onComplete">Called for each eye.</param>
    public void UpdateConstraintsWeight(float newValue, float duration, Action? onComplete = null) => Turn(newValue, duration, onComplete);

    public void ResetToDefault()
    {
        // Comes first, so that a turn still running can't go on changing what is reset next.
        StopTurning();
        ResetConstraints();
    }
}
