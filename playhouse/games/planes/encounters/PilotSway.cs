namespace Playhouse.Games.Planes;

/// <summary>Lets the pilot sway in his seat to a tune, as long as it is played to him.</summary>
public sealed class PilotSway : Component
{
    internal float _degrees = 13;

    /// <summary>Seconds to one side and back.</summary>
    internal float _beat = 1;

    private const float FadeSeconds = 0.4f;

    private Transform? _pilot;
    private float _share;
    private bool _isPlayed;

    protected override void OnEnable() => ListenUntilDisabled(PlaneLandingController.onLanding, End);

    protected override void OnLateFrame()
    {
        if (_pilot.Alive() is not { } pilot)
            return;
        _share = Calc.MoveTowards(_share, _isPlayed ? 1 : 0, Clock.FrameTime / FadeSeconds);
        pilot.LocalRotation = Quaternion.AboutZ(_share * _degrees * MathF.Sin(Clock.Time * MathF.Tau / _beat));
        if (_share <= 0)
            _pilot = null;
    }

    protected override void OnDisable()
    {
        _pilot.Alive()?.LocalRotation = Quaternion.Identity;
        _pilot = null;
        _share = 0;
        _isPlayed = false;
    }

    public void Begin()
    {
        _pilot = HeroPlanes.instance?.Transform;
        _isPlayed = true;
    }

    public void End() => _isPlayed = false;
}
