namespace Playhouse.Games.Cars;

/// <summary>Keeps its object at a height of the picture, over hill and valley and however far back the camera is.</summary>
internal sealed class CameraHeightFollower : Component
{
    /// <summary>The height in the picture: 0 is its middle, 1 its upper edge.</summary>
    internal float height;

    /// <summary>How far below that height the object is, in units.</summary>
    internal float below;

    /// <summary>It sinks with the picture, but no longer rises: for what falls.</summary>
    internal bool onlySinks;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var (eye, place) = (camera.Transform.Position, Transform.Position);
        var edge = camera.HalfSizeAt(place.Z - eye.Z).Y;
        var wanted = eye.Y + height * edge - below;
        Transform.Position = place with { Y = onlySinks ? MathF.Min(place.Y, wanted) : wanted };
    }
}
