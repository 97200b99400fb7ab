namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A line that a finger draws. It lies on the picture and not in the hall, which the same finger pans: there the finger would always
/// be at the same place.
/// </summary>
public sealed class MenuDrawLine : MenuMagicEffect
{
    internal ParticleEmitter _lineParticle = null!;
    internal TrailRenderer _lineTrail = null!;
    internal readonly SceneEvent _begun = new();

    private bool _canDraw;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableMagicLinesSignal>();

    protected override void OnFrame()
    {
        if (!_canDraw || Touches.Count == 0)
            return;
        Transform.Position = Touches.Position;
        if (Touches.WentDown)
            Begin();
        else if (Touches.WentUp)
            ReleaseTouchScreen();
    }

    public override void InitObject()
    {
        base.InitObject();
        _canDraw = true;
        Tweens.Kill(_lineTrail);
        _lineTrail.Color = Color.White;
    }

    public override void DisableObject()
    {
        base.DisableObject();
        if (IsLeaving)
            _lineTrail.FadeTo(0, _disableCallDelay);
    }

    public void ReleaseTouchScreen()
    {
        _lineParticle.Stop();
        _lineTrail.Emits = false;
    }

    protected override void Hide()
    {
        base.Hide();
        _canDraw = false;
        ReleaseTouchScreen();
    }

    private void Begin()
    {
        _lineParticle.Play();
        _lineTrail.Emits = true;
        _begun.Raise();
    }
}
