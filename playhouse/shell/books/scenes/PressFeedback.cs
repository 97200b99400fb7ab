namespace Playhouse.Shell;

/// <summary>Gives way under the very touch, and springs back.</summary>
internal sealed class PressFeedback : Component, IPointerDown
{
    /// <summary>Nothing else scales it while it is touched.</summary>
    internal Transform _held = null!;
    internal SoundClip? _sound;

    /// <summary>Its size under the finger, against its own.</summary>
    internal Vector3 _dip = (0.93f, 0.93f, 1);

    private Vector3 _size;
    private Tween? _spring;

    protected override void OnWake() => _size = _held.Scale;

    public void OnPointerDown(PointerEvent pointer)
    {
        _sound?.PlayOnce();
        _spring?.Kill();
        _held.Scale = Vector3.Scale(_size, _dip);
        _spring = _held.ScaleTo(_size, 0.35f).Ease(Ease.OutBack).Delay(0.06f);
    }
}
