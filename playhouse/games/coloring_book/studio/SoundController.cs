using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>Plays the short sounds of a scene.</summary>
internal sealed class SoundController : SoleComponent<SoundController>
{
    internal SoundSource player = null!;
    internal SoundClip? defaultTapSound;

    protected override void OnWake() => Publish();

    public void OnDefaultTapSound()
    {
        player.Clip = defaultTapSound;
        player.Play();
    }

    /// <summary>Plays a sound without ending others.</summary>
    public void PlaySound(SoundClip? clip, float volume) => player.PlayOnce(clip, volume);
}
