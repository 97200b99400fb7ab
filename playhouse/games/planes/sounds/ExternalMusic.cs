using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Music of a place in the sky, which takes over from that of the world. The latest one counts.</summary>
public sealed class ExternalMusic : Component
{
    internal SoundClip[] _clips = [];
    internal float _takeOverSeconds = 0.5f;

    private const float ContinueSeconds = 1.5f;

    private static readonly PerRun<ExternalMusic?> _wanted = new();
    private static readonly PerRun<ExternalMusic?> _heard = new();

    protected override void OnDisable() => ContinueMusic();

    public void PlayMusic(int index)
    {
        if (index >= 0 && index < _clips.Length)
            PlayExternalMusic(_clips[index]);
    }

    public void PlayExternalMusic(SoundClip clip)
    {
        _wanted.Value = this;
        MusicPlayer.Instance.StartCoroutine(TakeOver(clip));
    }

    public void PlayRandomMusic()
    {
        if (_clips.Length > 0)
            PlayExternalMusic(Chance.Pick(_clips));
    }

    /// <summary>Gives way to the world's music again, unless another place has taken over already.</summary>
    public void ContinueMusic()
    {
        if (_wanted.Value != this)
            return;
        _wanted.Value = null;
        if (_heard.Value == this)
            MusicPlayer.Instance.SwitchToOriginalMusic(ContinueSeconds);
    }

    public void MuteMusic() => MusicPlayer.Instance.MuteMusic();

    /// <summary>A change that is asked for while the music changes only ends that: right for the same place, wrong for another.</summary>
    private IEnumerator<Wait> TakeOver(SoundClip clip)
    {
        while (_heard.Value != this && MusicPlayer.Instance.IsChangingMusic)
            yield return Wait.NextFrame;
        if (_wanted.Value != this)
            yield break;
        _heard.Value = this;
        MusicPlayer.Instance.SwitchToExternalMusic(clip, _takeOverSeconds);
    }
}
