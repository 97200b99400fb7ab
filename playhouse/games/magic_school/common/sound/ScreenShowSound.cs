using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Is heard whenever a screen is asked for.</summary>
public sealed class ScreenShowSound : Component
{
    internal SoundPlayerItem _soundPlayerItem;

    protected override void OnEnable() => Signals.Get<ShowScreenSignal>().AddListener(OnShow);

    protected override void OnDisable() => Signals.Get<ShowScreenSignal>().RemoveListener(OnShow);

    public void OnShow(int screenID) => _soundPlayerItem.Play();
}
