/*
 * Gives a hero one voice: the sounds that go through _source cut each other off, so there he says
 * one thing at a time. The methods for a mood pass their list to PlayRandomSound, which draws an
 * index, and PlaySound and Play do the rest; some go through PlayOnlyIn first, which asks the
 * animator for its state. OnWake has to run before a sound is played or stopped, since it fills
 * _source. HeroSoundOnEnter can call the public methods as an animator state begins.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>A hero's voice: lists of short sounds by mood, of which one is played at random. It sits beside his animator.</summary>
public sealed class HeroSound : Component
{
    internal SoundClip? clip;
    /// <summary>
    /// Chosen by position as well as at random, so the order matters to whoever passes an index.
    /// </summary>
    internal SoundClip[] clips = [];
    internal SoundClip[] wow = [];
    internal SoundClip[] no = [];
    internal SoundClip[] laught = [];
    internal SoundClip[] joy = [];
    internal SoundClip[] stars = [];
    internal SoundClip[] longJoy = [];
    internal SoundClip[] scare = [];
    internal SoundClip[] fear = [];
    internal SoundClip[] whistle = [];
    internal SoundClip[] takeWing = [];
    internal SoundClip[] jump = [];
    internal SoundClip[] cheerful = [];
    internal SoundClip[] hi = [];
    internal SoundClip[] glasses = [];
    internal SoundClip[] ought = [];
    internal SoundClip[] headshaking = [];
    internal SoundClip[] underwater = [];
    internal SoundClip[] openMouth = [];
    internal SoundClip[] eating = [];
    internal SoundClip[] boring = [];
    internal SoundClip[] sad = [];
    internal SoundClip[] coloringWow = [];
    internal SoundClip[] like = [];
    internal SoundClip[] glad1 = [];
    internal SoundClip[] glad2 = [];
    internal SoundClip[] dontLike = [];
    internal SoundClip[] following = [];
    internal SoundClip[] yawn = [];
    internal SoundClip[] cough = [];
    internal SoundClip[] sneeze = [];
    internal SoundClip[] coloringBoring = [];

    /// <summary>
    /// These must equal the names of the animator's states: with a name that no state has,
    /// PlayOnlyIn stays silent and reports nothing.
    /// </summary>
    private static readonly NameId _boringEnter = "BoringEnter";
    private static readonly NameId _underWaterStart = "UnderWaterStart";
    private static readonly NameId _openMouth = "OpenMouth";
    private static readonly NameId _followingEnter = "Follow_Enter";

    private SoundSource _source = null!;

    protected override void OnWake()
    {
        // Takes a source that is already there, or adds one. Either way it is set not to sound by
        // itself when enabled and not to repeat, as a sound is played once for each call.
        _source = Get<SoundSource>() ?? SceneObject.Add(new SoundSource());
        _source.PlayOnEnable = false;
        _source.Loops = false;
    }

    /// <summary>
    /// An empty list is allowed: no index from 0 up is below its length, so PlaySound lets it pass
    /// in silence.
    /// </summary>
    public void PlayRandomSound(SoundClip[] list) => PlaySound(list, Chance.Range(0, list.Length));

    /// <summary>
    /// An index past the end plays nothing and leaves the running sound alone. Only the upper end
    /// is checked, so the index must be 0 or more.
    /// </summary>
    public void PlaySound(SoundClip[] list, int index)
    {
        if (index < list.Length)
            Play(list[index]);
    }

    public void PlaySoundClip()
    {
        if (clip != null)
            Play(clip);
    }

    /// <summary>
    /// Speaks with his own voice and so cuts off what he is saying, unlike PlaySoundClip with an
    /// index, which takes the same list.
    /// </summary>
    public void PlaySoundClipIndex(int index) => PlaySound(clips, index);

    /// <summary>Plays a sound by the scene's player, so that it doesn't cut off what he says.</summary>
    public void PlaySoundClip(int index) => SoundsPlayer.instance?.PlaySoundOneShot(clips.ElementAtOrDefault(index));

    public void PlayRandomSoundClip() => PlayRandomSound(clips);

    /// <summary>
    /// Silences only his own source; what was handed to SoundsPlayer isn't touched.
    /// </summary>
    public void StopSound() => _source.Stop();

    public void PlayRandomWow() => PlayRandomSound(wow);

    public void PlayRandomNo() => PlayRandomSound(no);

    public void PlayRandomLaught() => PlayRandomSound(laught);

    public void PlayRandomJoy() => PlayRandomSound(joy);

    public void PlayRandomStars() => PlayRandomSound(stars);

    public void PlayRandomLongJoy() => PlayRandomSound(longJoy);

    public void PlayRandomScare() => PlayRandomSound(scare);

    public void PlayRandomFear() => PlayRandomSound(fear);

    public void PlayRandomWhistle() => PlayRandomSound(whistle);

    public void PlayRandomTakeWing() => PlayRandomSound(takeWing);

    public void PlayRandomJump() => PlayRandomSound(jump);

    public void PlayRandomYawn() => PlayRandomSound(yawn);

    public void PlayRandomCheerful() => PlayRandomSound(cheerful);

    public void PlayRandomHi() => PlayRandomSound(hi);

    public void PlayRandomGlasses() => PlayRandomSound(glasses);

    public void PlayRandomOught() => PlayRandomSound(ought);

    public void PlayRandomShake() => PlayRandomSound(headshaking);

    public void PlayRandomBoring() => PlayOnlyIn(_boringEnter, boring);

    public void PlayRandomSad() => PlayRandomSound(sad);

    public void PlayRandomUnderwater() => PlayOnlyIn(_underWaterStart, underwater);

    public void PlayRandomOpenMouth() => PlayOnlyIn(_openMouth, openMouth);

    public void PlayRandomEating() => PlayRandomSound(eating);

    public void ColoringPlayRandomWow() => PlayRandomSound(coloringWow);

    public void ColoringPlayRandomLike() => PlayRandomSound(like);

    public void ColoringPlayRandomGlad1() => PlayRandomSound(glad1);

    public void ColoringPlayRandomGlad2() => PlayRandomSound(glad2);

    public void ColoringPlayRandomDontLike() => PlayRandomSound(dontLike);

    public void ColoringPlayRandomFollowing() => PlayOnlyIn(_followingEnter, following);

    /// <summary>
    /// Shares its list with PlayRandomYawn, so a change to those sounds is heard through both.
    /// </summary>
    public void ColoringPlayRandomYawn() => PlayRandomSound(yawn);

    public void ColoringPlayRandomCough() => PlayRandomSound(cough);

    public void ColoringPlayRandomSneeze() => PlayRandomSound(sneeze);

    /// <summary>
    /// Has its own list and, unlike PlayRandomBoring, plays it in whatever state the animator is.
    /// </summary>
    public void ColoringPlayRandomBoring() => PlayRandomSound(coloringBoring);

    /// <summary>These states are passed through quickly: what comes late stays unsaid.</summary>
    private void PlayOnlyIn(NameId state, SoundClip[] list)
    {
        // The state is asked for at the moment of the call. Without an animator beside him the
        // pattern fails, and he stays silent.
        if (Get<Animator>() is { } animator && animator.IsIn(state))
            PlayRandomSound(list);
    }

    private void Play(SoundClip sound)
    {
        // Stopping first ends the running sound before the clip is exchanged, which is why the
        // latest call wins.
        _source.Stop();
        _source.Clip = sound;
        _source.Play();
    }
}
