/*
 * Borrows each clip in turn, plays it after its own delay and hands the source back before the
 * next one.
 */
namespace Playhouse.Gameplay;

/// <summary>Repeats a sequence in game time, until it is stopped or switched off.</summary>
public class SoundPlayerRoutine : BaseSoundPlayer
{
    protected override void OnDisable() => Stop();

    public void Play(SequenceSoundItems items) => PlayInTurn(items).Forget();

    private async Task PlayInTurn(SequenceSoundItems sequence)
    {
        if (!await GetsReady())
            return;
        Stop();
        // Read after Stop, so that the token belongs to this run.
        var (items, stopped) = (sequence.Get(), Stopped);
        // An empty sequence ends at once; three items go 0, 1, 2, 0.
        for (var i = 0; items.Length > 0; i = (i + 1) % items.Length)
        {
            var delay = (float)items[i].StartDelay;
            PlayingSound = items[i].GetIdentifier();
            if (await Borrow(PlayingSound, stopped) is not { } clip)
                return;
            Source.Clip = clip;
            Source.Volume = items[i].Volume;
            Source.PlayAfter(delay);
            // Both waits must end: a clip of 2 s after a delay of 0.5 s takes at least 2.5 s.
            await Wait.All(Wait.Seconds(clip.Seconds + delay), Wait.While(() => Source.IsPlaying)).Or(stopped);
            HandBack(Source);
        }
    }
}
