using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A part of the boat that is switched on while it is at sea.</summary>
public abstract class SeaOnlyComponent : Component
{
    private protected BoatDrag Boat { get; private set; } = null!;

    protected override void OnWake()
    {
        Boat = Get<BoatDrag>()!;
        Enabled = false;
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, SwitchOn);
        ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, SwitchOff);
    }

    private protected virtual void SwitchOn() => Enabled = true;

    private void SwitchOff() => Enabled = false;
}
