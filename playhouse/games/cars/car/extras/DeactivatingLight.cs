namespace Playhouse.Games.Cars;

/// <summary>Lights that are on in races alone.</summary>
public sealed class DeactivatingLight : Component
{
    internal SceneObject? _lights;

    protected override void OnWake()
    {
        ScenesManager.OnGarageLoaded += SwitchOff;
        ScenesManager.OnTrackLoaded += SwitchOn;
    }

    protected override void OnDestroy()
    {
        ScenesManager.OnGarageLoaded -= SwitchOff;
        ScenesManager.OnTrackLoaded -= SwitchOn;
    }

    private void SwitchOn() => _lights?.Active = true;

    private void SwitchOff() => _lights?.Active = false;
}
