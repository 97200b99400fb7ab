namespace Playhouse.Gameplay;

/// <summary>
/// What the main camera sees of the world now. It may have moved, zoomed or changed with its scene since the last question.
/// </summary>
public static class ScreenBounds
{
    public static Camera? MainCamera => Camera.Main;

    /// <summary>A flat box around the camera's position; empty while there is none.</summary>
    public static Bounds GetScreenBounds()
    {
        if (MainCamera is not { } camera)
            return default;
        var size = camera.ToWorld(Screen.All.Max) - camera.ToWorld(Screen.All.Min);
        return new Bounds(camera.Transform.Position, size);
    }
}
