using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>
/// Plays one song after the other, from any of them on. Where other music takes over and hands back, take <see cref="MusicPlayer"/>.
/// </summary>
public sealed class CommonMusicPlayer : SoleComponent<CommonMusicPlayer>
{
    /// <summary>By default the one on its own object.</summary>
    internal SoundSource musicPlayer = null!;
    internal SoundClip[] musicSongs = [];

    /// <summary>Set it to go on to the next song at once.</summary>
    internal bool nextSong;

    private const float FadeSeconds = 1.5f;

    private int _currentSongs;
    private Coroutine? _watch;

    protected override void OnWake()
    {
        Publish();
        musicPlayer ??= Get<SoundSource>()!;
    }

    protected override void OnStart()
    {
        if (musicSongs.Length > 0)
            Play(Chance.Range(0, musicSongs.Length));
    }

    public void SwitchSong()
    {
        nextSong = false;
        if (musicSongs.Length > 0)
            Play((_currentSongs + 1) % musicSongs.Length);
    }

    public void MusicFadeOut() => musicPlayer.VolumeTo(0, FadeSeconds).OnDone(() =>
    {
        _watch?.Stop();
        musicPlayer.Stop();
    });

    private void Play(int song)
    {
        _currentSongs = song;
        musicPlayer.Stop();
        (musicPlayer.Clip, musicPlayer.Loops) = (musicSongs[song], false);
        musicPlayer.Play();
        _watch?.Stop();
        _watch = StartCoroutine(SwitchAtEnd());
    }

    private IEnumerator<Wait> SwitchAtEnd()
    {
        yield return Wait.While(() => musicPlayer.IsPlaying && !nextSong);
        SwitchSong();
    }
}
