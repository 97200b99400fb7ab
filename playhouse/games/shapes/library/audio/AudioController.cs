namespace Playhouse.Games.Shapes;

/// <summary>Plays clips as loud as its settings say.</summary>
public sealed class AudioController : Component
{
    internal AudioSettings? _audioSettings;

    /// <summary>The name of the <see cref="AudioManager"/> that plays them.</summary>
    internal string _audioManagerName = "";

    private AudioManager? _audioManager;

    protected override void OnWake() => _audioManager = IoC.Resolve<AudioManager>(_audioManagerName);

    protected override void OnDestroy() => _audioManager = null;

    public void SimplePlay(SoundClip? clip) => RawPlay(clip, _audioSettings?[clip]?.VolumeScale ?? 1, loop: false);

    /// <summary>Null without a manager or a clip.</summary>
    public AudioPlayer? RawPlay(SoundClip? clip, float volumeScale, bool loop) => _audioManager?.Play(clip, loop, volumeScale);
}
