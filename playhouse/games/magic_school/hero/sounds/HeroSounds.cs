/*
 * Plays the raccoon's sounds by type from a configured list, and fades its sound group out and in
 * around scene changes and screens. OnStart takes the list and ties the fades to their events;
 * before that, each lookup fails. The named shortcuts go through PlaySoundByType, which relies on
 * GetSoundByType.
 */
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's voice. It falls silent for a screen that lies over the game, and for the way to another room.</summary>
public sealed class HeroSounds : Component
{
    private const float FadeTime = 0.1f;

    internal HeroSoundConfiguration _heroSoundConfiguration = null!;
    internal HeroSoundType[] _laughSounds = [];

    private HeroSoundItem[] _heroSounds = [];

    protected override void OnStart()
    {
        _heroSounds = _heroSoundConfiguration.HeroSounds;
        var scenesManager = MSScenesManager.instance;
        ListenUntilDestroyed(scenesManager?.LoadSceneButtonPressed, FadeOutHeroSounds);
        ListenUntilDestroyed(scenesManager?.LoadSceneCompleted, FadeInHeroSounds);
        ListenUntilDestroyed(Signals.Get<ShowScreenSignal>(), FadeOutHeroSoundsOnScreenShow);
        ListenUntilDestroyed(Signals.Get<LastActiveScreenHidedSignal>(), FadeInHeroSounds);
    }

    public void PlaySoundByType(HeroSoundType type) => GetSoundByType(type)?.Play();

    public SoundItem? GetSoundByType(HeroSoundType type)
    {
        // The first match wins, so a second entry for the same type is not heard.
        foreach (var item in _heroSounds)
            if (item.SoundType == type)
                return item.Sound;
        // A type without an entry is logged, and the null lets PlaySoundByType pass over it
        // silently.
        Log.Error($"Hero sound is not found! Type: {type}");
        return null;
    }

    public void PlaySoundOnClothDropSuccess() => PlaySoundByType(HeroSoundType.ClothDropSuccess);

    public void PlayHeroDragSound() => PlaySoundByType(HeroSoundType.HeroDrag);

    /// <summary>
    /// Each type in _laughSounds needs its own entry in the configuration to be heard.
    /// </summary>
    public void PlayRandomLaughSound() => PlaySoundByType(Chance.Pick(_laughSounds));

    /// <summary>
    /// Fades the group's level, not single sounds, and does nothing if the group is not found.
    /// </summary>
    public void FadeOutHeroSounds() => SoundSet.Find(SchoolSounds.Hero)?.FadeTo(0, FadeTime);

    public void FadeInHeroSounds() => SoundSet.Find(SchoolSounds.Hero)?.FadeTo(1, FadeTime);

    /// <summary>
    /// Takes the number only to fit the signal; each screen silences the raccoon alike.
    /// </summary>
    public void FadeOutHeroSoundsOnScreenShow(int screenID) => FadeOutHeroSounds();
}
