namespace Playhouse.Games.MagicSchool;

/// <summary>Lines that draw themselves.</summary>
public sealed class MenuMagicLine : MenuMagicEffect
{
    internal Animator _animator = null!;
    internal readonly SceneEvent MagicLineStart = new();
    internal readonly SceneEvent MagicLineStop = new();

    protected override ASignal? Wand => Signals.Get<MagicWandEnableMagicLinesSignal>();

    public override void InitObject()
    {
        base.InitObject();
        _animator.Enabled = true;
        _animator.Reset();
        MagicLineStart.Raise();
    }

    public override void DisableObject()
    {
        MagicLineStop.Raise();
        base.DisableObject();
    }

    protected override void Hide()
    {
        base.Hide();
        _animator.Enabled = false;
    }
}
