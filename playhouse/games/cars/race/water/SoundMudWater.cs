using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Plays the splashes of all mud, one at a time and each a little different.</summary>
public sealed class SoundMudWater : SoleComponent<SoundMudWater>
{
    internal float minVol;
    internal float maxVol = 0.5f;
    internal float minPitch = 0.8f;
    internal float maxPitch = 1.2f;

    /// <summary>Seconds from one splash to the next.</summary>
    internal float delay = 0.2f;

    private SoundSource audioSource = null!;
    private float lastPlay = -1;

    protected override void OnWake()
    {
        PublishIfFirst();
        audioSource = SceneObject.Add(new SoundSource());
    }

    public void PlaySplash(SoundClip? clip)
    {
        if (Clock.Time < lastPlay + delay)
            return;
        lastPlay = Clock.Time;
        audioSource.Clip = clip;
        audioSource.Volume = Chance.Range(minVol, maxVol);
        audioSource.Pitch = Chance.Range(minPitch, maxPitch);
        audioSource.Play();
    }
}
