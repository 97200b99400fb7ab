using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Rolling out and taking off are heard, and a plane that has come home gets the tune of the airfield.</summary>
internal sealed class RoadSounds : Component
{
    /// <summary>The first clip is for rolling out, the second for taking off.</summary>
    internal PlanesSound _sounds = null!;
    internal ExternalMusic _homeMusic = null!;

    private const float RollVolume = 0.6f;

    private bool _isHome;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), Follow);

    private void Follow(AirVehicleFlyingState state)
    {
        switch (state)
        {
            case AirVehicleFlyingState.StartEngine:
                _sounds.PlaySoundClip2(0, RollVolume);
                break;
            case AirVehicleFlyingState.TakeOff:
                _sounds.PlaySoundClip(1);
                Leave();
                break;
            case AirVehicleFlyingState.Landing:
                _homeMusic.PlayMusic(0);
                _isHome = true;
                break;
        }
    }

    private void Leave()
    {
        if (_isHome)
            _homeMusic.ContinueMusic();
        _isHome = false;
    }
}
