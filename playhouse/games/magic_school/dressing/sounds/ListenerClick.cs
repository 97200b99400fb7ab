using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Has the game's click, for all who ask for one.</summary>
public sealed class ListenerClick : Component
{
    internal readonly SceneEvent _playSound = new();

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<PlayClickSoundSignal>(), PlaySound);

    public void PlaySound() => _playSound.Raise();
}
