namespace Playhouse.Gameplay;

/// <summary>What passes behind the corner's button doesn't answer there. It sits beside the collider.</summary>
internal sealed class CornerTouchFilter : Component, IPointerFilter
{
    /// <summary>Width and height of the corner at the picture's upper left that belongs to the button.</summary>
    internal const float Pixels = 240;

    public bool LetsThrough(Vector3 point) => Camera.Main?.ToScreen(point) is { X: < Pixels, Y: > Screen.Height - Pixels };
}
