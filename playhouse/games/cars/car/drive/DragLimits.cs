using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Where a car may be carried: it is wholly seen, and out of the corner with the button.</summary>
internal static class DragLimits
{
    // Around its body: the wheels, the driver's hat, and room to swing.
    private const float Margin = 1.5f;

    // A car that is lifted quickly swings up beyond the finger.
    private const float MarginAbove = 3;

    /// <param name="finger">Where it wants to have the car.</param>
    /// <param name="held">The place of the car by which it is held.</param>
    /// <returns>The nearest place to which the held one may go.</returns>
    public static Vector2 Keep(Vector2 finger, Vector2 held, Bounds car)
    {
        var camera = Camera.Main!;
        Vector2 low = camera.ToWorld(Vector2.Zero);
        Vector2 high = camera.ToWorld((Screen.Width, Screen.Height));
        Vector2 corner = camera.ToWorld((CornerTouchFilter.Pixels, Screen.Height - CornerTouchFilter.Pixels));

        // From the held place to the edges of what is to be seen.
        var toLeft = car.Min.X - held.X - Margin;
        var toRight = car.Max.X - held.X + Margin;
        var up = car.Max.Y - held.Y + MarginAbove;
        var down = car.Min.Y - held.Y - Margin;

        var place = Calc.Clamp(finger, low - (toLeft, down), high - (toRight, up));
        var tooFarLeft = corner.X - (place.X + toLeft);
        var tooHigh = place.Y + up - corner.Y;
        if (tooFarLeft <= 0 || tooHigh <= 0)
            return place;
        // It stays on the side of the corner from which it came.
        return car.Max.Y < corner.Y ? place - (0, tooHigh) : place + (tooFarLeft, 0);
    }
}
