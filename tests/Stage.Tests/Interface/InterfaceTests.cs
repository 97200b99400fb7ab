namespace Stage.Tests;

public sealed class InterfaceTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;

    public InterfaceTests()
    {
        _host.Root.Add("Camera", at: (0, 0, -10), new Camera());
        _canvas = _host.Root.Add("Canvas", new Canvas());
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_copied_panel_works_by_itself()
    {
        var panel = _canvas.Add("Panel", LayoutRect.At(Alignment.Center, size: (800, 400)));
        var slider = panel.Add("Slider", new Slider { Highest = 10, Value = 4 }).Get<Slider>()!;
        slider.Handle = slider.SceneObject.Add("Handle", new LayoutRect()).Rect;
        slider.Changed += value => panel.Name = $"Panel at {value}";
        var group = panel.Add("Group", new ToggleGroup()).Get<ToggleGroup>();
        panel.Add("A", new Toggle { Group = group, IsOn = true });
        panel.Add("B", new Toggle { Group = group });

        var copy = panel.Copy();
        copy.Child("Slider")!.Get<Slider>()!.Value = 7;
        copy.Child("B")!.Get<Toggle>()!.IsOn = true;

        Assert.Equal("Panel at 7", copy.Name);
        Assert.Equal(0.7f, copy.Child("Slider/Handle")!.Rect.LowerAnchor.X, 0.001f);
        Assert.False(copy.Child("A")!.Get<Toggle>()!.IsOn);
        Assert.Equal("Panel 4 True", $"{panel.Name} {slider.Value} {panel.Child("A")!.Get<Toggle>()!.IsOn}");
    }

    [Fact]
    public void A_group_fades_all_that_lies_below_it()
    {
        var panel = _host.Root.Add("Panel", new Canvas { IsInWorld = true }, new InterfaceGroup { Alpha = 0.5f });
        panel.Add("Image", new Image());
        panel.Add("Sprite", new SpriteRenderer { Sprite = new Sprite(new Texture(1, 1)) });
        panel.Add("Inner", new InterfaceGroup { Alpha = 0.5f }, new Image { Color = new Color(1, 0, 0, 0.5f) });
        Assert.Equal("#80808080 #80808080 #20000020", Tints());

        panel.Get<InterfaceGroup>()!.Enabled = false;
        Assert.Equal("#ffffffff #ffffffff #40000040", Tints());
    }

    [Fact]
    public void Frames_in_which_things_only_move_make_no_garbage()
    {
        var view = new ScrollView { Vertical = false };
        var row = new RowLayout();
        var list = _canvas.Add("List", view, LayoutRect.At(Alignment.Center, size: (800, 200)));
        var content = list.Add("Content", row, new SizeFitter { Width = SizeFit.Preferred }, LayoutRect.At(Alignment.Left, size: (0, 200)));
        for (var i = 0; i < 20; i++)
            content.Add("Item", new Image { Fill = ImageFill.Clockwise, FillShare = 0.4f }, new Button());
        var mover = _host.Root.Add("Mover", new Mover { Row = row, View = view }).Get<Mover>()!;
        _host.Play(1);

        Assert.Equal(0, Garbage.Of(() => _host.Play(0.5f)));
        Assert.Equal(20 * 100 + 19 * mover.Frames, content.Rect.Size.X);
    }

    private string Tints()
    {
        _host.Frame();
        return string.Join(' ', _host.Host.Painter.Picture.Vertices.ToArray().Chunk(4).Select(quad => quad[0].Color));
    }

    private sealed class Mover : Component
    {
        public required RowLayout Row { get; init; }
        public required ScrollView View { get; init; }
        public int Frames { get; private set; }

        protected internal override void OnFrame()
        {
            Row.Spacing = ++Frames;
            View.HorizontalShare = Frames % 90 / 90f;
        }
    }
}
