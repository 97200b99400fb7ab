namespace Stage.Tests;

public sealed class CanvasTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1080, 1920, 1)]
    [InlineData(1536, 2730.667f, 0.703f)]
    public void Over_everything_it_is_as_large_as_the_picture(float height, float width, float scale)
    {
        var canvas = _host.Root.Add("Canvas", new Canvas { Height = height });
        var corner = canvas.Add("Corner", LayoutRect.At(Alignment.TopRight, size: (10, 10)));

        Assert.Equal(width, canvas.Rect.Size.X, 0.01f);
        Assert.Equal(scale, canvas.Transform.Scale.X, 0.001f);
        Assert.Equal(1920, corner.Transform.Position.X, 0.01f);
        Assert.Equal(1080, corner.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void It_follows_the_view_of_its_camera()
    {
        var camera = _host.Root.Add("Camera", at: (0, 0, -10), new Camera());
        var canvas = _host.Root.Add("Canvas", at: (0, 0, 3), new Canvas { Camera = camera.Get<Camera>() });
        var corner = canvas.Add("Corner", LayoutRect.At(Alignment.BottomLeft, size: (10, 10)));

        camera.Transform.Position = new Vector3(10, 5, -10);
        camera.Get<Camera>()!.Size = 2.7f;
        _host.Frame();

        Assert.Equal(new Vector3(5.2f, 2.3f, 3).ToString(), corner.Transform.Position.ToString());
        Assert.Equal(0.005f, canvas.Transform.Scale.X, 0.00001f);
    }

    [Fact]
    public void In_the_world_a_hundred_pixels_are_a_unit_and_inside_another_canvas_it_is_a_plain_rectangle()
    {
        var sign = _host.Root.Add("Sign", at: (2, 1), new Canvas { IsInWorld = true }, LayoutRect.At(Alignment.Center, (2, 1), (300, 200)));
        var outer = _host.Root.Add("Outer", new Canvas());
        var inner = outer.Add("Inner", at: (50, 0), new Canvas(), LayoutRect.At(Alignment.Center, (50, 0), (300, 200)));
        _host.Frame();

        Assert.Equal(new Vector3(3, 2), sign.Rect.WorldBounds.Size);
        Assert.Equal(new Vector3(2, 1), sign.Transform.Position);
        Assert.Equal(new Vector3(300, 200), inner.Rect.WorldBounds.Size);
        Assert.Equal(new Vector3(1010, 540), inner.Transform.Position);
        Assert.Same(outer.Get<Canvas>(), inner.Get<Canvas>()!.Root);
    }
}
