using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Is heard whenever a screen is asked for.</summary>
public sealed class ScreenShowSound : Component
{
    internal SoundPlayerItem _soundPlayerItem;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ShowScreenSignal>(), OnShow);

    public void OnShow(int screenID) => _soundPlayerItem.Play();
}
