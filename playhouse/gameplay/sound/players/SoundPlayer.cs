namespace Playhouse.Gameplay;

/// <summary>Plays one sound at a time, and others once over it.</summary>
public class SoundPlayer : BaseSoundPlayer
{
    /// <summary>In place of all that it plays. The task ends with the sound, however that happens.</summary>
    public async Task Play(ISoundIdentifier soundIdentifier)
    {
        if (await GetsReady())
            await PlayAlone(soundIdentifier);
    }

    /// <summary>In place of all that it plays.</summary>
    public void Play(ISoundItem soundItem) => PlayItem(soundItem).Forget();

    /// <summary>Over all that it plays.</summary>
    public void PlayOneShot(ISoundItem soundItem) => PlayOnce(soundItem).Forget();

    /// <summary>Only when it plays nothing.</summary>
    public void TryToPlay(ISoundItem soundItem) => PlayWhenSilent(soundItem).Forget();

    private async Task PlayItem(ISoundItem soundItem) => await Play(soundItem.GetIdentifier());

    private async Task PlayWhenSilent(ISoundItem soundItem)
    {
        if (await GetsReady() && !IsPlaying)
            await PlayOnce(soundItem);
    }

    private async Task PlayOnce(ISoundItem soundItem)
    {
        if (!await GetsReady())
            return;
        var (sound, stopped) = (soundItem.GetIdentifier(), Stopped);
        if (await Borrow(sound, stopped) is not { } clip)
            return;
        PlayingSound = sound;
        Source.PlayOnce(clip);
        await Wait.Seconds(clip.Seconds).Or(stopped, OnCancel.GoOn);
        HandBack(clip);
    }
}
