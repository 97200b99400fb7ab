namespace Playhouse.Core;

/// <summary>Keeps the screen lit for the rest of the run, also while nobody touches anything.</summary>
public sealed class ScreenSleepBlocker : Component
{
    protected override void OnWake() => ThisDevice.KeepsAwake = true;
}
