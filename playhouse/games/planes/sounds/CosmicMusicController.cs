/*
 * Checks the plane's height each frame but acts only when it crosses _cosmosHeight. On the way up,
 * the ExternalMusic takes over with the current clip; on the way down it gives way, and the clip
 * for the next visit is chosen. The plane is looked up once, at the start.
 */
namespace Playhouse.Games.Planes;

/// <summary>Plays other music among the stars, each time another one, by the <see cref="ExternalMusic"/> beside it.</summary>
public sealed class CosmicMusicController : Component
{
    internal SoundClip[] _clips = [];
    internal float _cosmosHeight = 60;

    private ExternalMusic _music = null!;
    private Transform? _plane;
    private bool _isPlaying;

    /// <summary>The tune for the next time.</summary>
    public SoundClip? CurrentAudioClip { get => field ??= Pick(); set; }

    protected override void OnWake() => _music = Get<ExternalMusic>()!;

    protected override void OnStart() => _plane = PlaneData.instance?.planeInMemory?.Transform;

    protected override void OnFrame()
    {
        if (_plane.Alive() is not { } plane || _clips.Length == 0)
            return;
        var isHigh = plane.Position.Y >= _cosmosHeight;
        if (isHigh == _isPlaying)
            return;
        _isPlaying = isHigh;
        if (isHigh)
        {
            _music.PlayExternalMusic(CurrentAudioClip!);
            return;
        }
        _music.ContinueMusic();
        CurrentAudioClip = PickAnother();
    }

    private SoundClip? Pick() => _clips.Length > 0 ? Chance.Pick(_clips) : null;

    private SoundClip? PickAnother()
    {
        if (_clips.Length < 2)
            return CurrentAudioClip;
        var last = Array.IndexOf(_clips, CurrentAudioClip);
        // A step from 1 to length - 1 can't end on the same index: of 4 clips, last 3 and step 2
        // give 5 % 4 = 1.
        return _clips[(last + Chance.Range(1, _clips.Length)) % _clips.Length];
    }
}
