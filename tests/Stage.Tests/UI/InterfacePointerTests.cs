namespace Stage.Tests;

public sealed class InterfacePointerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_list_of_buttons_takes_taps_and_scrolls()
    {
        var canvas = _host.Root.Add("Canvas", new Canvas());
        var view = new ScrollView { Vertical = false, Inertia = false };
        var list = canvas.Add("List", view, LayoutRect.At(Alignment.BottomLeft, size: (500, 200)));
        var content = list.Add("Content", new RowLayout(), new SizeFitter { Width = SizeFit.Preferred },
            LayoutRect.At(Alignment.Left, size: (0, 200)));
        for (var i = 0; i < 10; i++)
            AddButton(content, $"{i}", (200, 200));
        _host.Frame();

        _host.Point("down 250 100, up 255 100");
        _host.Point("down 450 100, move 400 100, move 250 100, up 250 100");
        Assert.Equal(-180, view.Content!.AnchoredPosition.X, 0.01f);
        Assert.False(content.Child(2).Get<Button>()!.IsPressed);
        _host.Tap((255, 100));
        _host.Tap((600, 100));

        Assert.Equal(["1", "2"], _heard);
    }

    [Fact]
    public void What_is_drawn_last_gets_the_tap()
    {
        var camera = _host.Root.Add("Camera", at: (0, 0, -10), new Camera()).Get<Camera>();
        var hud = _host.Root.Add("Hud", new Canvas { Camera = camera, Order = 1 });
        AddButton(hud, "hud", (400, 400));
        var behind = _host.Root.Add("Behind", new Canvas { Camera = camera });
        AddButton(behind, "behind", (600, 600));
        var over = _host.Root.Add("Over", new Canvas());
        AddButton(over, "over", (200, 200));
        over.Add("Cover", new Image { TakesPointers = false }, LayoutRect.Fill());
        _host.Frame();

        foreach (var x in (float[])[960, 1110, 1210, 1300])
            _host.Tap((x, 540));

        Assert.Equal(["over", "hud", "behind"], _heard);
    }

    [Fact]
    public void Nothing_stays_pressed_when_it_is_let_go_while_handlers_are_off()
    {
        var button = new Button();
        _host.Root.Add("Canvas", new Canvas()).Add("Button", new LayoutRect(), button);
        _host.Point("down 960 540");
        Assert.True(button.IsPressed);

        Pointers.Enabled = false;
        _host.Point("up 960 540");

        Assert.False(button.IsPressed);
    }

    private void AddButton(SceneObject parent, string name, Vector2 size) =>
        parent.Add(name, new Image(), new Button { Clicked = new SceneEvent(() => _heard.Add(name)) },
            LayoutRect.At(Alignment.Center, size: size));
}
