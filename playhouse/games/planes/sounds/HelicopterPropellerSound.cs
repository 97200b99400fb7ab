using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The rotor, which is heard from the moment when the engine idles, and again after the plane was hidden.</summary>
public sealed class HelicopterPropellerSound : AirVehicleSingleSound
{
    public void PlaySound(AirVehicleFlyingState state)
    {
        if (state >= AirVehicleFlyingState.Idling && !audioSource.IsPlaying)
            audioSource.Play();
    }

    protected override void Init()
    {
        base.Init();
        audioSource.Loops = true;
        Signals.Get<AirVehicleFlyingStateSignal>().AddListener(PlaySound);
    }

    protected override void OnDisableEvent()
    {
        base.OnDisableEvent();
        Signals.Get<AirVehicleFlyingStateSignal>().RemoveListener(PlaySound);
    }
}
