namespace Playhouse.Games.ColoringBook;

/// <summary>Plays tunes in turn and without end, from a random one on.</summary>
internal sealed class RandomPlayingMusic : Component
{
    internal SoundSource music = null!;
    internal SoundClip[] audioClips = [];

    /// <summary>Seconds. A missing tune, which is silent, must not call the next one in the same frame.</summary>
    private const float ShortestTune = 1;

    private int _random;

    protected override void OnStart()
    {
        if (audioClips.Length == 0)
            return;
        _random = Chance.Range(0, audioClips.Length);
        Play();
    }

    private void Play()
    {
        music.Clip = audioClips[_random % audioClips.Length];
        music.Play();
        Tweens.Call(MathF.Max(music.Clip.Seconds, ShortestTune), PlayNext).InRealTime().BoundTo(this);
    }

    private void PlayNext()
    {
        _random++;
        Play();
    }
}
