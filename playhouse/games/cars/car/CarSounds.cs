using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>The engine sounds in races, and on skis it roars only on the ground.</summary>
public sealed class CarSounds : EngineSounds
{
    private CarWheel Drive => field ??= Get<CarWheel>()!;

    private protected override bool IsAccelerating => Drive.accelerate;

    private protected override bool IsBraking => Drive.breaks;

    private protected override float Push => IsRoaring ? Drive.currentTouchPosition : 0;

    private protected override float BrakingSpeed => 15;

    private protected override float WindyHeight => 50;

    private protected override (float Start, float Run, float Obey) Times => (1, 1, 2);

    private protected override float Response => Drive.isSkiing && !(Drive.accelerate && IsRoaring) ? 0.5f : 1;

    private bool IsRoaring => !Drive.isSkiing || Drive.CheckWheelOnRoad();

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, EnableAudio);
        ListenUntilDisabled(ScenesManager.OnGarageLoad, DisableAudio);
    }
}
