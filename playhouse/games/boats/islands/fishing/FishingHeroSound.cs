/*
 * Holds one set of clips for each mood of fishing and hands the fitting set to the HeroSound found
 * beside it.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>What the raccoon says as he fishes, in his own voice.</summary>
public sealed class FishingHeroSound : Component
{
    internal SoundClip[] happy = [];
    internal SoundClip[] sad = [];
    internal SoundClip[] trying = [];
    internal SoundClip[] caughtAndPulling = [];

    private HeroSound _voice = null!;

    /// <summary>
    /// Looked up once on waking; the Play methods use it unchecked, so they need a HeroSound here.
    /// </summary>
    protected override void OnWake() => _voice = Get<HeroSound>()!;

    public void PlayRandomHappy() => _voice.PlayRandomSound(happy);

    public void PlayRandomSad() => _voice.PlayRandomSound(sad);

    public void PlayRandomTrying() => _voice.PlayRandomSound(trying);

    public void PlayRandomCaught() => _voice.PlayRandomSound(caughtAndPulling);
}
