namespace Playhouse.Shell;

/// <summary>Moves the volume of a source, or lets all that sounds on its object die away.</summary>
public sealed class SoundVolumeFader : Component
{
    /// <summary>The source to fade; by default the first of its own object.</summary>
    internal SoundSource? _audioSource;

    private readonly List<FadingSound> _dying = [];
    private Tween? _fade;

    private SoundSource Source => _audioSource ??= Get<SoundSource>()!;

    protected override void OnFrame() => _dying.RemoveAll(static sound => !sound.Advance());

    public void Fade(float volume, float duration, Ease easeType = Ease.InOutSine)
    {
        _fade?.Kill();
        _fade = Source.VolumeTo(volume, duration).Ease(easeType).BoundTo(this);
    }

    /// <summary>Fades what sounds now, on any source of that object, and stops it. A clip that begins later keeps its volume.</summary>
    public void FadeAndStop(float volume, float duration)
    {
        _fade?.Kill();
        _dying.RemoveAll(static sound => sound.IsOver);
        foreach (var source in Source.SceneObject.GetAll<SoundSource>())
            if (source.IsPlaying && !_dying.Exists(sound => sound.Source == source))
                _dying.Add(new FadingSound(source, volume, duration));
    }
}
