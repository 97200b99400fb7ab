using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Leaves the loading screen up for the menu that follows, unless that takes long.</summary>
internal sealed class EntryCurtain : Component
{
    internal float _patience = 1;

    protected override void OnWake()
    {
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
        // A tween, since the switch to the next scene ends them all.
        Tweens.Call(_patience, static () => Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false)).BoundTo(this);
    }
}
