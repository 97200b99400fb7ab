namespace Playhouse.Core;

/// <summary>From its start on, touches don't count as a mouse too.</summary>
public sealed class DisableSimulateMouseAsTouch : Component
{
    protected override void OnStart() => Touches.MouseFromTouches = false;
}
