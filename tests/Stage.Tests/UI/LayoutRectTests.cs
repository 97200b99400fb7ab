namespace Stage.Tests;

public sealed class LayoutRectTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;

    public LayoutRectTests() => _canvas = _host.Root.Add("Canvas", new Canvas());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(Alignment.TopRight, -20, -20, "(1800, 960, 100 x 100)")]
    [InlineData(Alignment.BottomLeft, 20, 30, "(20, 30, 100 x 100)")]
    [InlineData(Alignment.Center, 0, 10, "(910, 500, 100 x 100)")]
    public void It_stands_at_a_point_of_its_parent(Alignment point, float x, float y, string seen)
    {
        var thing = _canvas.Add("Thing", LayoutRect.At(point, (x, y), (100, 100)));

        Assert.Equal(seen, Seen(thing));
    }

    [Fact]
    public void Stretched_ones_follow_their_parent_all_the_way_down()
    {
        var panel = _canvas.Add("Panel", LayoutRect.At(Alignment.BottomLeft, size: (400, 200)));
        var filled = panel.Add("Filled", LayoutRect.Fill(new Margins(10, 20, 30, 40)));
        var inner = filled.Add("Inner", LayoutRect.At(Alignment.TopRight, size: (50, 50)));
        var resized = 0;
        filled.Rect.Resized += () => resized++;

        panel.Rect.Size = (600, 300);

        Assert.Equal("(10, 40, 570 x 230)", Seen(filled));
        Assert.Equal("(530, 220, 50 x 50)", Seen(inner));
        Assert.Equal(1, resized);
    }

    [Fact]
    public void Moving_it_by_its_position_moves_it_between_its_anchors()
    {
        var thing = _canvas.Add("Thing", LayoutRect.At(Alignment.TopLeft, (50, -50), (100, 100)));

        thing.Transform.Position = new Vector3(300, 400);
        Assert.Equal(new Vector2(300, -680), thing.Rect.AnchoredPosition);

        thing.Rect.AnchoredPosition = (0, 0);
        Assert.Equal(new Vector3(0, 1080), thing.Transform.Position);
    }

    [Theory]
    [InlineData(RectEdge.Left, "(30, 490, 200 x 100)")]
    [InlineData(RectEdge.Right, "(1690, 490, 200 x 100)")]
    [InlineData(RectEdge.Top, "(910, 850, 100 x 200)")]
    [InlineData(RectEdge.Bottom, "(910, 30, 100 x 200)")]
    public void It_can_be_held_at_an_edge(RectEdge edge, string seen)
    {
        var thing = _canvas.Add("Thing", new LayoutRect { Pivot = (0.3f, 0.3f), Size = (100, 100) });
        thing.Rect.Pivot = (0.5f, 0.5f);

        thing.Rect.PlaceFrom(edge, 30, 200);

        Assert.Equal(seen, Seen(thing));
    }

    [Fact]
    public void Offsets_and_size_say_the_same_of_a_stretched_one()
    {
        var thing = _canvas.Add("Thing", LayoutRect.Fill());

        thing.Rect.LowerOffset = (100, 50);
        thing.Rect.UpperOffset = (-20, 10);
        Assert.Equal("(100, 50, 1800 x 1040)", Seen(thing));

        thing.Rect.Size = (1000, -40);
        Assert.Equal(new Vector2(-920, -1120), thing.Rect.ExtraSize);
        Assert.Equal(new Vector2(1000, -40), thing.Rect.Size);
    }

    [Fact]
    public void It_moves_between_canvas_and_world_and_keeps_its_pose()
    {
        var camera = _host.Root.Add("Camera", at: (3, 4, -10), new Camera());
        var hud = _host.Root.Add("Hud", new Canvas { Camera = camera.Get<Camera>() });
        var picture = hud.Add("Picture", at: (100, 0), LayoutRect.At(Alignment.Center, (100, 0), (200, 200)));
        var bear = _host.Root.Add("Bear", at: (4, 4));

        Assert.Equal(new Vector3(4, 4), picture.Transform.Position);
        picture.SetParent(_host.Root);
        bear.SetParent(picture);
        Assert.Equal(new Vector3(0.01f, 0.01f, 1), picture.Transform.Scale);
        Assert.Equal(new Vector2(200, 200), picture.Rect.Size);

        camera.Transform.Position = new Vector3(5, 4, -10);
        _host.Frame();
        picture.SetParent(hud);
        Assert.Equal(new Vector2(-100, 0), Rounded(picture.Rect.AnchoredPosition));
        Assert.Equal(Vector2.One, Rounded(picture.Transform.Scale));
        Assert.Equal(new Vector2(4, 4), Rounded(bear.Transform.Position));
        Assert.Equal(new Vector2(1, 1), Rounded(bear.Transform.WorldScale));
    }

    [Fact]
    public void A_copy_keeps_its_place_and_its_hold()
    {
        var panel = _canvas.Add("Panel", LayoutRect.At(Alignment.TopLeft, (10, -10), (400, 200)));
        panel.Add("Filled", LayoutRect.Fill(5));

        var copy = panel.Copy();
        copy.Rect.Size = (300, 100);

        Assert.Equal("(10, 970, 300 x 100)", Seen(copy));
        Assert.Equal("(15, 975, 290 x 90)", Seen(copy.Child(0)));
    }

    private static string Seen(SceneObject thing)
    {
        var bounds = thing.Rect.WorldBounds;
        return Rect.Between(Rounded(bounds.Min), Rounded(bounds.Max)).ToString();
    }

    private static Vector2 Rounded(Vector2 v) => (MathF.Round(v.X, 3), MathF.Round(v.Y, 3));
}
