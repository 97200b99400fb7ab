namespace Playhouse.Games.Boats;

/// <summary>What the raccoon says as he fishes.</summary>
public sealed class FishingHeroSound : Component
{
    internal SoundSource _source = null!;
    internal SoundClip[] happy = [];
    internal SoundClip[] sad = [];
    internal SoundClip[] trying = [];
    internal SoundClip[] caughtAndPulling = [];

    public void PlayRandomHappy() => Play(happy);

    public void PlayRandomSad() => Play(sad);

    public void PlayRandomTrying() => Play(trying);

    public void PlayRandomCaught() => Play(caughtAndPulling);

    private void Play(SoundClip[] clips)
    {
        _source.Stop();
        if (clips.Length == 0)
            return;
        _source.Clip = Chance.Pick(clips);
        _source.Play();
    }
}
