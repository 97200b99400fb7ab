/*
 * Draws masks and masked squares into an offscreen window and checks the colors at chosen places
 * in the world. Tests build their scene with Add, which makes a white mask or a colored square,
 * and with Group, which makes a sorting group that keeps its masks to itself. A square of size s
 * reaches s / 2 to each side of its x, and what is added later covers what came before; the
 * expected colors follow from these two rules.
 */
namespace Stage.Tests;

/// <summary>White squares as masks, colored ones behind them, on black.</summary>
[Collection(nameof(WindowTests))]
public sealed class MaskTests : IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 960, Height = 540 });
    private readonly TestHost _host;

    public MaskTests()
    {
        _host = new TestHost(new HostOptions { Window = _window, DrawsOnlyShots = true });
        _host.Root.Add("camera", new Camera { Background = Color.Black });
    }

    public void Dispose()
    {
        // The host draws into the window and so has to go first.
        _host.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void What_is_masked_shows_where_any_of_its_masks_is()
    {
        // The masks span -2.5 to -1.5 and 1.5 to 2.5. Red therefore shows at -2 and 2.4 but not at
        // 0 or 2.6, while the unmasked blue square covers it at 2.
        Add(_host.Root, "mask", x: -2, size: 1);
        Add(_host.Root, "mask", x: 2, size: 1);
        Add(_host.Root, "#ff0000", x: 0, size: 6, Masking.Inside);
        Add(_host.Root, "#0000ff", x: 2, size: 0.5f);

        _host.AssertColors(("#ff0000", (-2, 0)), ("#000000", (0, 0)), ("#ff0000", (2.4f, 0)), ("#0000ff", (2, 0)), ("#000000", (2.6f, 0)));
    }

    [Fact]
    public void A_mask_holds_behind_something_solid_too()
    {
        Add(_host.Root, "mask", x: 0, size: 4);
        Add(_host.Root, "#ff0000", x: 0, size: 6, Masking.Inside);
        // Green covers -1 to 1 and blue -0.5 to 0.5. Blue comes after the solid square and must
        // still find the mask there.
        var solid = Add(_host.Root, "#00ff00", x: 0, size: 2);
        solid.Sprite = new Sprite(solid.Sprite!.Texture) { PixelsPerUnit = 1, Solid = [new Rect(0, 0, 1, 1)] };
        Add(_host.Root, "#0000ff", x: 0, size: 1, Masking.Inside);

        _host.AssertColors(("#ff0000", (1.5f, 0)), ("#00ff00", (0.7f, 0)), ("#0000ff", (0, 0)));
    }

    [Fact]
    public void A_mesh_masks_with_the_picture_of_its_material()
    {
        var material = new Material(Shaders.Sprite);
        // The whole mesh lies over the red square, but the lower half of its texture is clear, so
        // only the upper half lets red through: at 0.8 and not at 0.2.
        material.SetTexture("_MainTex", Pictures.Halves(top: Color.White, bottom: Color.Clear).Texture);
        var mesh = new Mesh();
        foreach (var corner in (Vector2[])[(0, 0), (1, 0), (1, 1), (0, 1)])
            mesh.Add(new MeshVertex(corner, corner));
        mesh.AddQuad(0, 1, 2, 3);
        _host.Root.Add("mask", new MeshRenderer { Mesh = mesh, Material = material, Masking = Masking.Mask });
        Add(_host.Root, "#ff0000", x: 0, size: 6, Masking.Inside);

        _host.AssertColors(("#ff0000", (0.5f, 0.8f)), ("#000000", (0.5f, 0.2f)));
    }

    [Fact]
    public void Groups_with_masks_of_their_own_dont_mix()
    {
        var (left, right) = (Group(_host.Root), Group(_host.Root));
        Add(left, "mask", x: -1, size: 2);
        Add(left, "#ff0000", x: 0, size: 6, Masking.Inside);
        Add(right, "mask", x: 1, size: 2);
        Add(right, "#0000ff", x: 0, size: 6, Masking.Inside);
        // A group inside another is cut by the outer group's mask, which spans 0 to 2. Green
        // covers 0.75 to 3.25, so it shows at 1 and is gone at 2.5.
        Add(Group(right), "#00ff00", x: 2, size: 2.5f, Masking.Inside);

        _host.AssertColors(("#ff0000", (-1, 0)), ("#0000ff", (0.5f, 0)), ("#00ff00", (1, 0)), ("#000000", (2.5f, 0)));
    }

    [Fact]
    public void In_one_group_masks_cut_what_has_their_number()
    {
        var shader = new Shader(
            "Numbered", "vec4 shade() { return picture() * tint; }", ShaderProperty.MainTexture, ShaderProperty.StencilMask);
        // Both colored squares cover -4 to 4, and blue is added last. Were the numbers ignored,
        // blue would also show at -2, inside the first mask.
        foreach (var (number, x, color) in ((int, float, string)[])[(1, -2, "#ff0000"), (2, 2, "#0000ff")])
        {
            var material = new Material(shader);
            material.SetNumber("_StencilMask", number);
            Add(_host.Root, "mask", x, size: 2).Material = material;
            Add(_host.Root, color, x: 0, size: 8, Masking.Inside).Material = material;
        }
        _host.AssertColors(("#ff0000", (-2, 0)), ("#000000", (0, 0)), ("#0000ff", (2, 0)));
    }

    [Fact]
    public void Without_a_mask_nothing_of_it_shows()
    {
        var mask = Add(_host.Root, "mask", x: 0, size: 2);
        Add(_host.Root, "#ff0000", x: 0, size: 6, Masking.Inside);
        _host.AssertColors(("#ff0000", (0, 0)));

        mask.Enabled = false;
        _host.AssertColors(("#000000", (0, 0)));

        mask.Enabled = true;
        // A former mask is drawn as a plain white square. Red, still set to show inside masks
        // only, finds none and stays away even outside the square.
        mask.Masking = Masking.None;
        _host.AssertColors(("#ffffff", (0.9f, 0)), ("#000000", (2, 0)));
    }

    [Fact]
    public void Any_number_of_groups_can_have_masks()
    {
        for (var i = 0; i < 600; i++)
        {
            var group = Group(_host.Root);
            Add(group, "mask", x: i % 2 == 0 ? -2 : 2, size: 1);
            // Even groups have their mask at -2 and odd ones at 2. The last on each side, 598 and
            // 599, have colors of their own, so the picture tells whether even the latest groups
            // are cut by the right mask.
            Add(group, i < 598 ? "#ff0000" : i == 598 ? "#00ff00" : "#0000ff", x: 0, size: 6, Masking.Inside);
        }
        _host.AssertColors(("#00ff00", (-2, 0)), ("#000000", (0, 0)), ("#0000ff", (2, 0)));
    }

    [Fact]
    public void A_whole_figure_goes_behind_its_mask_at_once()
    {
        var figure = _host.Root.Add("figure");
        var mask = Add(figure, "mask", x: 0, size: 1);
        var hidden = Add(figure, "#ff0000", x: 0, size: 1);
        hidden.SceneObject.Active = false;

        // Reaches objects that are switched off too, but leaves masks as they are, or the figure
        // would lose its own.
        figure.SetMaskingBelow(Masking.Inside);

        Assert.Equal((Masking.Mask, Masking.Inside), (mask.Masking, hidden.Masking));
        // Search.All is needed because the copy of the hidden part is inactive as well.
        Assert.Equal(Masking.Inside, figure.Copy().GetAllBelow<SpriteRenderer>(Search.All)[1].Masking);
    }

    [Theory]
    [InlineData(45, 1f)]
    [InlineData(0, 0.5f)]
    public void Edges_of_masks_are_smooth(float angle, float alpha)
    {
        var mask = Add(_host.Root, "mask", x: 0, size: 2);
        mask.Transform.Angle = angle;
        mask.Sprite = Pictures.Plain(new Color(alpha, alpha, alpha, alpha));
        Add(_host.Root, "#ff0000", x: 0, size: 6, Masking.Inside);
        _host.Frame();

        using var shot = SkiaSharp.SKBitmap.Decode(_host.Host.Painter.TakeShot());
        // Row 520 lies 0.2 units from the middle and avoids the turned mask's corner. The 200
        // pixels from the middle to the right cross the edge in both cases, at about 1060 or 1081.
        // A hard cut would give only full red or black.
        Assert.Contains(Enumerable.Range(960, 200), x => shot.GetPixel(x, 520).Red is > 0x20 and < 0xe0);
    }

    private static SceneObject Group(SceneObject parent) => parent.Add("group", new SortingGroup());

    /// <param name="look">A color, or "mask".</param>
    private static SpriteRenderer Add(SceneObject parent, string look, float x, float size, Masking masking = Masking.None)
    {
        // A mask ignores the masking argument. The look also becomes the name of the object.
        var isMask = look == "mask";
        var renderer = new SpriteRenderer
        {
            Sprite = Pictures.Plain(isMask ? Color.White : Color.Parse(look)),
            Masking = isMask ? Masking.Mask : masking,
        };
        parent.Add(look, at: (x, 0), renderer).Transform.Scale = (size, size, 1);
        return renderer;
    }
}
