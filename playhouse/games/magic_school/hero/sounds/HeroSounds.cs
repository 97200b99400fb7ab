using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's voice. It falls silent for a screen that lies over the game, and for the way to another room.</summary>
public sealed class HeroSounds : Component
{
    private const float FadeTime = 0.1f;

    internal HeroSoundConfiguration _heroSoundConfiguration = null!;
    internal HeroSoundType[] _laughSounds = [];

    private HeroSoundItem[] _heroSounds = [];
    private MSScenesManager? _scenesManager;

    protected override void OnStart()
    {
        _heroSounds = _heroSoundConfiguration.HeroSounds;
        _scenesManager = MSScenesManager.instance;
        _scenesManager?.LoadSceneButtonPressed.Add(FadeOutHeroSounds);
        _scenesManager?.LoadSceneCompleted.Add(FadeInHeroSounds);
        Signals.Get<ShowScreenSignal>().AddListener(FadeOutHeroSoundsOnScreenShow);
        Signals.Get<LastActiveScreenHidedSignal>().AddListener(FadeInHeroSounds);
    }

    protected override void OnDestroy()
    {
        _scenesManager?.LoadSceneButtonPressed.Remove(FadeOutHeroSounds);
        _scenesManager?.LoadSceneCompleted.Remove(FadeInHeroSounds);
        Signals.Get<ShowScreenSignal>().RemoveListener(FadeOutHeroSoundsOnScreenShow);
        Signals.Get<LastActiveScreenHidedSignal>().RemoveListener(FadeInHeroSounds);
    }

    public void PlaySoundByType(HeroSoundType type) => GetSoundByType(type)?.Play();

    public SoundItem? GetSoundByType(HeroSoundType type)
    {
        foreach (var item in _heroSounds)
            if (item.SoundType == type)
                return item.Sound;
        Log.Error($"Hero sound is not found! Type: {type}");
        return null;
    }

    public void PlaySoundOnClothDropSuccess() => PlaySoundByType(HeroSoundType.ClothDropSuccess);

    public void PlayHeroDragSound() => PlaySoundByType(HeroSoundType.HeroDrag);

    public void PlayRandomLaughSound() => PlaySoundByType(Chance.Pick(_laughSounds));

    public void FadeOutHeroSounds() => SoundSet.Find(SchoolSounds.Hero)?.FadeTo(0, FadeTime);

    public void FadeInHeroSounds() => SoundSet.Find(SchoolSounds.Hero)?.FadeTo(1, FadeTime);

    public void FadeOutHeroSoundsOnScreenShow(int screenID) => FadeOutHeroSounds();
}
