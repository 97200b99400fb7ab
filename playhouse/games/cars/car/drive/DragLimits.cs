using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

// A carried car is wholly seen, and out of the corner with the button.
public sealed partial class CarWheel
{
    // Around its body: the wheels, the driver's hat, and room to swing.
    private const float Margin = 1.5f;

    // A car that is lifted quickly swings up beyond the finger.
    private const float MarginAbove = 3;

    private Vector2 KeepInPicture(Vector2 finger)
    {
        var camera = Camera.Main!;
        Vector2 low = camera.ToWorld(Vector2.Zero);
        Vector2 high = camera.ToWorld((Screen.Width, Screen.Height));
        Vector2 corner = camera.ToWorld((CornerTouchFilter.Pixels, Screen.Height - CornerTouchFilter.Pixels));

        // From the place by which it is held.
        var bounds = Get<Collider>()!.WorldBounds;
        Vector2 held = Transform.ToWorld(_dragJoint.Anchor);
        var toLeft = bounds.Min.X - held.X - Margin;
        var toRight = bounds.Max.X - held.X + Margin;
        var up = bounds.Max.Y - held.Y + MarginAbove;
        var down = bounds.Min.Y - held.Y - Margin;

        var place = Calc.Clamp(finger, low - (toLeft, down), high - (toRight, up));
        var tooFarLeft = corner.X - (place.X + toLeft);
        var tooHigh = place.Y + up - corner.Y;
        if (tooFarLeft <= 0 || tooHigh <= 0)
            return place;
        // It stays on the side of the corner from which it came.
        return bounds.Max.Y < corner.Y ? place - (0, tooHigh) : place + (tooFarLeft, 0);
    }
}
