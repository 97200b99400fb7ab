namespace Playhouse.Books;

internal static class PointerEventExtensions
{
    /// <summary>The square of the shortest slide, in pixels of the picture: less is a tap.</summary>
    private const float SmallestSlide = 600;

    /// <summary>Where a finger meets the plane in which a thing lies; null when it looks past it.</summary>
    public static Vector3? PointOn(this PointerEvent pointer, Transform thing) => pointer.PointOn(thing, pointer.Position);

    /// <param name="place">Another one on the way of the finger, in pixels of the picture.</param>
    public static Vector3? PointOn(this PointerEvent pointer, Transform thing, Vector2 place)
    {
        if (pointer.PressCamera is not { } camera)
            return new Vector3(place.X, place.Y, thing.Position.Z);
        var ray = camera.RayThrough(place);
        return Calc.RayHitsPlane(ray.Origin, ray.Direction, thing.Position, thing.Forward, out var distance) ? ray.At(distance) : null;
    }

    /// <summary>The node that a click was meant for; null after a drag or a slide.</summary>
    public static Node? TappedNode(this PointerEvent pointer) =>
        !pointer.Dragging && (pointer.Position - pointer.PressPosition).LengthSquared < SmallestSlide ? pointer.Pressed?.Get<Node>() : null;
}
