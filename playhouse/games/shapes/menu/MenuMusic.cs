namespace Playhouse.Games.Shapes;

/// <summary>Beside an <see cref="AudioController"/>: loops a tune through it for as long as the scene stands.</summary>
public sealed class MenuMusic : Component
{
    internal SoundClip _tune = null!;

    /// <summary>Seconds in which the tune fades out.</summary>
    private const float Fade = 0.4f;

    private AudioPlayer? _player;

    protected override void OnStart() => _player = Get<AudioController>()?.RawPlay(_tune, volumeScale: 1, loop: true);

    protected override void OnDestroy() => _player.Alive()?.FadeOut(Fade);
}
