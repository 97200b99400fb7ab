using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Music of a place in the sky, which takes over from that of the world.</summary>
public sealed class ExternalMusic : Component
{
    internal SoundClip[] _clips = [];

    private const float TakeOverSeconds = 0.5f;
    private const float ContinueSeconds = 1.5f;

    public void PlayMusic(int index)
    {
        if (index >= 0 && index < _clips.Length)
            PlayExternalMusic(_clips[index]);
    }

    public void PlayExternalMusic(SoundClip clip) => MusicPlayer.Instance.SwitchToExternalMusic(clip, TakeOverSeconds);

    public void PlayRandomMusic()
    {
        if (_clips.Length > 0)
            PlayExternalMusic(Chance.Pick(_clips));
    }

    public void ContinueMusic() => MusicPlayer.Instance.SwitchToOriginalMusic(ContinueSeconds);

    public void MuteMusic() => MusicPlayer.Instance.MuteMusic();
}
