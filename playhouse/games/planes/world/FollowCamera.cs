namespace Playhouse.Games.Planes;

/// <summary>Keeps below the camera what looks alike everywhere: plain ground, haze.</summary>
public sealed class FollowCamera : Component
{
    internal Transform? CameraTransform;

    protected override void OnLateFrame()
    {
        if (CameraTransform.Alive() is { } camera)
            Transform.SetPositionX(camera.Position.X);
    }
}
