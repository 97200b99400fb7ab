namespace Playhouse.Games.Cars;

/// <summary>Rises and sinks with the camera, so that what is below it keeps its height in the picture over hill and valley.</summary>
internal sealed class CameraHeightFollower : Component
{
    protected override void OnLateFrame()
    {
        if (Camera.Main is { } camera)
            Transform.Position = Transform.Position with { Y = camera.Transform.Position.Y - BackgroundPiece.UsualHeight };
    }
}
