namespace Playhouse.Gameplay;

/// <summary>What passes behind the corner's buttons doesn't answer there. It sits beside the collider.</summary>
internal sealed class CornerTouchFilter : Component, IPointerFilter
{
    /// <summary>Width and height of the corner at the picture's upper left that belongs to the button.</summary>
    internal const float Pixels = 240;

    /// <summary>Its width with two buttons.</summary>
    private const float WidePixels = 400;

    private static float Width => SecondCornerButton.instance is { SceneObject.ActiveInTree: true } ? WidePixels : Pixels;

    public bool LetsThrough(Vector3 point) =>
        Camera.Main?.ToScreen(point) is { Y: > Screen.Height - Pixels } place && place.X < Width;
}
