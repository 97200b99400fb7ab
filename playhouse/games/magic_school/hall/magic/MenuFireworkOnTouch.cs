namespace Playhouse.Games.MagicSchool;

/// <summary>A firework wherever the child taps. While it is there, it follows the finger.</summary>
public sealed class MenuFireworkOnTouch : MenuMagicEffect
{
    /// <summary>Seconds after which a touch is no tap any more.</summary>
    private const float LongestTap = 0.2f;

    /// <summary>They burst in turn, so that those before burn out.</summary>
    internal ParticleEmitter[] _fireworkParticles = [];

    internal readonly SceneEvent StartFireWorks = new();

    private bool _canFirework;
    private float _timerTouchUp;
    private int _next;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableFireworksSignal>();

    protected override void OnFrame()
    {
        if (Touches.Count == 0)
            return;
        Transform.Position = MSMainCamera.instance!.GetTouchWorldPosition();
        if (Touches.WentUp)
            ReleaseTouchScreen();
        else
            _timerTouchUp += Clock.FrameTime;
    }

    public override void InitObject()
    {
        base.InitObject();
        _canFirework = true;
        _timerTouchUp = 0;
    }

    public override void DisableObject() => Hide();

    public void ReleaseTouchScreen()
    {
        EnableFireworkOnTouch();
        _timerTouchUp = 0;
    }

    public void EnableFireworkOnTouch()
    {
        if (!_canFirework || _timerTouchUp > LongestTap)
            return;
        StartFireWorks.Raise();
        var firework = _fireworkParticles[_next++ % _fireworkParticles.Length];
        firework.SceneObject.Active = false;
        firework.Transform.Position = Transform.Position;
        firework.SceneObject.Active = true;
    }

    protected override void Hide()
    {
        base.Hide();
        _canFirework = false;
        foreach (var firework in _fireworkParticles)
            firework.SceneObject.Active = false;
    }
}
