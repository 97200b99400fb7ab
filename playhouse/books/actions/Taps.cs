namespace Playhouse.Books;

internal static class Taps
{
    /// <summary>Squared, in pixels of the picture.</summary>
    private const float SmallestSlide = 600;

    /// <summary>The node that a click was meant for; null after a drag or a slide.</summary>
    public static Node? TappedNode(this PointerEvent pointer) =>
        !pointer.Dragging && (pointer.Position - pointer.PressPosition).LengthSquared < SmallestSlide ? pointer.Pressed?.Get<Node>() : null;
}
