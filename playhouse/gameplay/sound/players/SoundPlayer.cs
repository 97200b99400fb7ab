namespace Playhouse.Gameplay;

/// <summary>Plays one sound at a time, and others once over it.</summary>
public class SoundPlayer : BaseSoundPlayer
{
    /// <summary>Plays a sound in place of all others. The task ends with the sound, however that happens.</summary>
    public async Task Play(ISoundIdentifier soundIdentifier)
    {
        if (await GetsReady())
            await PlayAlone(soundIdentifier);
    }

    /// <summary>Plays a sound in place of all others.</summary>
    public void Play(ISoundItem soundItem) => PlayItem(soundItem).Forget();

    /// <summary>Plays a sound over all others.</summary>
    public void PlayOneShot(ISoundItem soundItem) => PlayOnce(soundItem, static () => true).Forget();

    /// <summary>Plays a sound only when no other is heard.</summary>
    public void TryToPlay(ISoundItem soundItem) => PlayOnce(soundItem, () => !IsPlaying).Forget();

    private async Task PlayItem(ISoundItem soundItem) => await Play(soundItem.GetIdentifier());

    /// <param name="mayPlay">Asked again when the clip has loaded, as others may have been quicker.</param>
    private async Task PlayOnce(ISoundItem soundItem, Func<bool> mayPlay)
    {
        if (!await GetsReady() || !mayPlay())
            return;
        var (sound, stopped) = (soundItem.GetIdentifier(), Stopped);
        if (await Borrow(sound, stopped) is not { } clip)
            return;
        if (mayPlay())
        {
            PlayingSound = sound;
            Source.PlayOnce(clip);
            await Wait.Seconds(clip.Seconds).Or(stopped, OnCancel.Continue);
        }
        HandBack(clip);
    }
}
