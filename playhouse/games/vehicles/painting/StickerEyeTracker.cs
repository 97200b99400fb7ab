/*
 * Each frame picks one goal for the eyes, the carried sticker or else the first touch, and moves
 * the pupils toward it. The drag signals only set or clear the sticker; OnFrame reads it and calls
 * Watch when a goal appears or is lost.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Eyes that follow the sticker that is carried, or else the finger.</summary>
internal sealed class StickerEyeTracker : EyeTracker
{
    /// <summary>How far a pupil goes from the middle of its eye, in units.</summary>
    internal float _reach = 0.08f;

    private const float TurnSeconds = 0.25f;
    private const float Quickness = 12;

    private Transform? _sticker;
    private bool _isWatching;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<StickerDragBeginSignal>(), Follow);
        ListenUntilDisabled(Signals.Get<StickerDragEndSignal>(), Forget);
    }

    protected override void OnFrame()
    {
        var goal = _sticker.Alive()?.Position ?? (Touches.Count > 0 ? Camera.Main!.ToWorld(Touches.All[0].Position) : null);
        if (goal != null != _isWatching)
            Watch(goal != null);
        // At 60 frames a second the share is 12 / 60 = 0.2; once a frame takes 1/12 of a second or
        // longer, it is held at 1.
        if (goal is { } place)
            LookAt(place, _reach, _reach, Calc.Clamp01(Clock.FrameTime * Quickness));
    }

    private void Follow(Transform sticker) => _sticker = sticker;

    private void Forget() => _sticker = null;

    private void Watch(bool isWatching)
    {
        _isWatching = isWatching;
        if (isWatching)
            ToggleConstraints(true);
        Turn(isWatching ? 1 : 0, TurnSeconds, onComplete: null);
    }
}
