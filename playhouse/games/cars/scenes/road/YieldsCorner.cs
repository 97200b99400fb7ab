namespace Playhouse.Games.Cars;

/// <summary>What passes behind the corner's button doesn't answer there.</summary>
internal sealed class YieldsCorner : Component, IPointerSieve
{
    public bool LetsThrough(Vector3 point) =>
        Camera.Main?.ToScreen(point) is { X: < CarWheel.CornerPixels, Y: > Screen.Height - CarWheel.CornerPixels };
}
