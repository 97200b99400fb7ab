/*
 * Sends a pointer position into the world, lets DragLimits.Keep move it, and compares the result
 * in screen pixels.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class DragLimitsTests
{
    [Theory]
    [InlineData(960, 540, 0, 960, 540)]
    [InlineData(0, 0, 0, 350, 250)]
    [InlineData(1920, 1080, 0, 1570, 680)]
    [InlineData(0, 1080, 0, 350, 440)]          // below the corner with the button
    [InlineData(0, 1080, 3, 590, 680)]          // beside it
    public void A_car_held_by_its_middle_stays_in_the_picture(float x, float y, float height, float heldX, float heldY)
    {
        using var host = new TestHost();
        var camera = host.Root.Add("Camera", new Camera()).Get<Camera>()!;
        host.Frame();
        var car = new Bounds((0, height), (4, 2));
        // The held point is also the middle of the bounds, so the grip adds no offset of its own
        // and the expected pixels show the limits alone.
        var place = DragLimits.Keep(camera.ToWorld((x, y)), held: (0, height), car);
        Assert.Equal(0, Vector2.Distance((heldX, heldY), camera.ToScreen(place)), 0.1f);
    }
}
