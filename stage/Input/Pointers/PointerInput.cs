namespace Stage;

/// <summary>What the window tells of a finger or the mouse, in pixels of the 1920 x 1080 picture from its lower left.</summary>
/// <param name="Source">The number by which the window, or a script, knows the finger; 0 for the mouse.</param>
/// <param name="Radius">Of the touching finger, 0 for the mouse.</param>
/// <param name="Wheel">Notches, up is positive; only for <see cref="PointerInputKind.Wheel"/>.</param>
public readonly record struct PointerInput(
    PointerInputKind Kind, int Source, Vector2 Position, float Radius = 0, Vector2 Wheel = default)
{
    internal const int Mouse = 0;
}
