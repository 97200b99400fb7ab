namespace Playhouse.Shell;

/// <summary>Asks for 60 frames a second. Whether to wait for the display is up to the window, which knows its rate.</summary>
public sealed class TargetFrameSetter : Component
{
    protected override void OnWake() => Clock.TargetRate = 60;
}
