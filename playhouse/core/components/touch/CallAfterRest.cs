namespace Playhouse.Core;

/// <summary>Swells now and then while nobody touches anything: so a child finds the way out of a window that it can't read.</summary>
internal sealed class CallAfterRest : Component
{
    // In seconds of real time, as the game behind the window may stand still.
    private const float Rest = 8;
    private const float Pause = 4;
    private const float SwellTime = 0.8f;

    private static readonly Vector3 _swell = (0.18f, 0.18f, 0);

    private float _time;

    protected override void OnEnable() => _time = 0;

    protected override void OnFrame()
    {
        _time = Touches.AreAtRest ? _time + Clock.UnscaledFrameTime : 0;
        if (_time < Rest)
            return;
        _time = Rest - Pause;
        Transform.PunchScale(_swell, SwellTime, swings: 4).InRealTime().BoundTo(this);
    }
}
