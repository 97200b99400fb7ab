namespace Playhouse.Games.ColoringBook;

/// <summary>A decoration that slides in from where it stands at first.</summary>
/// <param name="targetPoint">Where it rests while it is shown.</param>
internal sealed record AnimationObject(LayoutRect animateObject, LayoutRect targetPoint)
{
    /// <summary>Place of the decoration, noted as it wakes.</summary>
    public Vector2 defaultPosition { get; set; }
}
