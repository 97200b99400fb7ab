/*
 * Asks for an offscreen window of 200 x 100 and expects its area to be 640 x 360.
 */
namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class WindowSizeTests
{
    [Fact]
    public void The_window_is_never_smaller_than_a_third_of_the_picture()
    {
        using var window = new SdlWindow(new WindowOptions { Offscreen = true, Width = 200, Height = 100 });

        Assert.Equal(new Letterbox(640, 360), window.Area);
    }
}
