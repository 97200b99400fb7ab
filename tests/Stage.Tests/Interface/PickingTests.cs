namespace Stage.Tests;

public sealed class PickingTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_finds_elements_on_every_kind_of_canvas_and_in_the_world()
    {
        var camera = _host.Root.Add("Camera", at: (20, 0, -10), new Camera());
        _host.Root.Add("Sign", at: (20, 0), new Image());
        _host.Root.Add("Stand", at: (20, 0), new Canvas { IsInWorld = true }).Add("Stand image", new Image());
        _host.Root.Add("Hud", new Canvas { Camera = camera.Get<Camera>() }).Add("Hud image", new Image());
        _host.Root.Add("Over", new Canvas()).Add("Over image", new Image());
        _host.Frame();

        Assert.Equal("Hud image, Over image, Sign, Stand image", Found((990, 520)));
        Assert.Equal("", Found((1011, 540)));
    }

    [Fact]
    public void Flags_masks_groups_and_clips_let_pointers_through()
    {
        var canvas = _host.Root.Add("Canvas", new Canvas());
        canvas.Add("Plain", new Image());
        canvas.Add("Closed", new Image { TakesPointers = false });
        canvas.Add("Mask", new Image { Masking = Masking.Mask });
        canvas.Add("Group", new InterfaceGroup { TakesPointers = false }).Add("In group", new Image());
        var window = canvas.Add("Window", new ClipRect(), LayoutRect.At(Alignment.BottomLeft, size: (300, 300)));
        window.Add("Cut off", new Image(), LayoutRect.At(Alignment.Center, size: (3000, 3000)));
        _host.Frame();

        Assert.Equal("Plain", Found((960, 540)));
        Assert.Equal("Cut off", Found((200, 200)));
    }

    private string Found(Vector2 screen)
    {
        var hits = new List<PointerHit>();
        new InterfacePicker(_host.Host).Pick(screen, hits);
        return string.Join(", ", hits.Select(h => h.Object.Name).Order());
    }
}
