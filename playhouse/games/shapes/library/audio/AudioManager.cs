namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class AudioManager : Component
{
    /// <summary>The names of the three that the game has.</summary>
    public const string Sfx = "Sfx";
    public const string Music = "Music";
    public const string Voice = "Voice";

    public AudioPlayer? Play(SoundClip? clip, bool loop = false, float volume = 1, Transform? source = null, bool followSource = true) => null;

    public AudioPlayer? SimplePlay(SoundClip? clip) => null;
}
