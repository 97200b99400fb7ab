/*
 * Puts the main camera in each frame at its object's position plus an offset, by default 10 back
 * along Z.
 */
namespace Playhouse.Games.Cars;

/// <summary>Keeps the camera before its object.</summary>
public sealed class SleighCamera : Component
{
    internal Vector3 _cameraOffset = (0, 0, -10);

    protected override void OnFrame()
    {
        if (Camera.Main is { } camera)
            camera.Transform.Position = Transform.Position + _cameraOffset;
    }
}
