namespace Playhouse.Gameplay;

/// <summary>Plays sounds that are scheduled on the mixer's clock, as it alone knows exactly when one ends.</summary>
public abstract class BaseSequencePlayer : BaseSoundPlayer
{
    /// <summary>Seconds that a sound is scheduled ahead: more than frames and the sound device are ever apart.</summary>
    private protected const double Lead = 0.1;

    private protected static double Now => Host.Current.Mixer.Clock;

    /// <summary>The sounds fall silent; the sequence goes on.</summary>
    protected override void OnDisable() => HandBackAll();

    /// <summary>Gives the time at which it will have ended.</summary>
    private protected double Schedule(SequenceSoundItem item, SoundClip clip, double start)
    {
        var source = FreeSource();
        HandBack(source);
        source.Clip = clip;
        source.Volume = item.Volume;
        source.PlayAt(start);
        return start + (double)clip.Samples / clip.Rate;
    }

    private protected static async Task Until(double time, CancellationToken stopped)
    {
        if (Now < time)
            await Wait.Until(() => Now >= time).Or(stopped, OnCancel.Continue);
    }
}
