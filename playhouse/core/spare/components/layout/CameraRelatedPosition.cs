namespace Playhouse.Core;

/// <summary>Begins half a picture to the right of something: at the right edge, when that is the camera.</summary>
// Before those who stand beside it.
[HookOrder(-1)]
public sealed class CameraRelatedPosition : BaseRelatedPosition
{
    // Cameras are known only when everything is awake.
    protected override void OnStart() => SetPositionX(Camera.Main!.HalfWidth);
}
