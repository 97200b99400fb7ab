using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Sounds again and again during a race.</summary>
public sealed class UpgradeSound : Component
{
    /// <summary>Seconds from one time to the next.</summary>
    internal float delay;

    protected override void OnEnable()
    {
        ListenUntilDisabled(EndOfRace.DisableComponents, DisableSound);
        ListenUntilDisabled(ScenesManager.OnGarageLoad, DisableSound);
        if (ScenesManager.instance is { IsTrack: true })
            Delay(PlaySound, delay, delay);
    }

    protected override void OnDisable() => DisableSound();

    /// <summary>Stops the sound until the next race.</summary>
    public void DisableSound() => CancelDelays(PlaySound);

    private void PlaySound() => Get<Sound>()?.PlaySoundClip(0);
}
