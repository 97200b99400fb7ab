namespace Playhouse.Shell;

/// <summary>The wheel ticks as islands pass the top, and the camera's dive is heard.</summary>
internal sealed class MenuSounds : Component
{
    internal MenuScroll _scroll = null!;
    internal MenuCamera _camera = null!;
    internal SoundClip _tick = null!;
    internal SoundClip _dive = null!;

    private int _slot;

    protected override void OnWake()
    {
        // A game's last sounds die away behind the loading screen.
        SoundClip.FadeOutOneShots(LoadingFade.Rest);
        _scroll._contentMoveHandle.Add(Tick);
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<MenuCameraZoomInSignal>(), Dive);

    private void Tick()
    {
        var turned = _scroll.RootTransform.Angles.Z / _scroll.ScrollConfiguration.DistanceObjectsValue;
        var slot = (int)MathF.Round(turned) % _scroll._platformObjects.Length;
        if (slot != _slot)
            _tick.PlayOnce(0.3f);
        _slot = slot;
    }

    private void Dive(Action? onComplete) => Delay(() => _dive.PlayOnce(0.7f), _camera._zoomInDelay);
}
