using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The joy of taking off, and the wheels as they touch the road again.</summary>
internal sealed class RoadSounds : Component
{
    internal SoundClip _takeOff = null!;
    internal SoundClip _touchDown = null!;

    protected override void OnEnable() => Signals.Get<AirVehicleFlyingStateSignal>().AddListener(Follow);

    protected override void OnDisable() => Signals.Get<AirVehicleFlyingStateSignal>().RemoveListener(Follow);

    private void Follow(AirVehicleFlyingState state)
    {
        if (state == AirVehicleFlyingState.TakeOff)
            _takeOff.PlayOnce();
        else if (state == AirVehicleFlyingState.Landing)
            _touchDown.PlayOnce();
    }
}
