namespace Playhouse.Gameplay;

/// <summary>Repeats one sound until it is stopped or paused.</summary>
public class LoopedSoundPlayer : BaseSoundPlayer
{
    protected override void OnStart()
    {
        base.OnStart();
        Source.Loops = true;
    }

    public void Play(ISoundItem soundItem) => PlayItem(soundItem).Forget();

    private async Task PlayItem(ISoundItem soundItem)
    {
        if (await GetsReady())
            await PlayAlone(soundItem.GetIdentifier());
    }
}
