namespace Playhouse.Gameplay;

/// <summary>Repeats one sound until it is stopped or paused.</summary>
public class LoopedSoundPlayer : BaseSoundPlayer
{
    public void Play(ISoundItem soundItem) => PlayItem(soundItem).Forget();

    private async Task PlayItem(ISoundItem soundItem)
    {
        if (!await GetsReady())
            return;
        Source.Loops = true;
        await PlayAlone(soundItem.GetIdentifier());
    }
}
