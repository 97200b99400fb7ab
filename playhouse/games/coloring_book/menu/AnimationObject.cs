namespace Playhouse.Games.ColoringBook;

/// <summary>A decoration that slides in from where it stands at first.</summary>
/// <param name="targetPoint">Where it rests while it is shown.</param>
internal sealed record AnimationObject(LayoutRect animateObject, LayoutRect targetPoint)
{
    /// <summary>Noted as the decorations wake.</summary>
    public Vector2 defaultPosition { get; set; }
}
