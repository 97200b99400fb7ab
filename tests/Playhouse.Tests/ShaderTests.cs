/*
 * Draws small scenes with the app's shaders and compares the colours at chosen points with
 * expected ones. The base class DrawnShaders supplies the materials, the named test textures and
 * the reading of colours. A table of settings covers the simple cases, and the tests after it
 * build their own meshes, sprites or cameras. An expected text lists x, y and colour; ColorsLike
 * gives back a text of the same form with the colours it found at those points, so the two can be
 * compared directly.
 */
namespace Playhouse.Tests;

/// <summary>
/// Classes of one xUnit collection don't run at the same time, so tests that share the window can't
/// draw to it at once.
/// </summary>
[Collection(nameof(MeadowTests))]
public sealed class ShaderTests(OffscreenWindow window) : DrawnShaders(window, typeof(App).Assembly)
{
    /// <summary>
    /// The texture halves is white above and red below, and left is white on the left only. The
    /// points fit a square from -2 to 2. Juice with three colours changes every 4 / 3 units, so at
    /// -0.67 and 0.67, and the samples at 0.63 and 0.7 lie on either side. A _Mirror of 0.1 reaches
    /// 0.1 * 4 = 0.4 past the middle, hence grey at 0.35 and black at 0.45. The clip rectangle of
    /// ScrollText, 0.25 to 0.75, covers -1 to 1, so 0.9 shows and 1.1 doesn't.
    /// </summary>
    [Theory]
    [InlineData("Twilight", "_MainTex halves", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("Twilight", "_MainTex halves _Color #404040", "0 1 #404040, 0 -1 #131313")]
    [InlineData("Dye", "_MainTex halves _From #c00000 _To #0000c0", "0 1 #ffffff, 0 -1 #0000ff")]
    [InlineData("Dye", "_MainTex halves _From #00ff00 _To #0000ff", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("Juice", "_Colors #ff0000,#00ff00,#0000ff _ColorsCount 3",
        "0 -1.9 #ff0000, 0 -0.7 #ff0000, 0 -0.63 #00ff00, 0 0.63 #00ff00, 0 0.7 #0000ff, 0 1.9 #0000ff")]
    [InlineData("Juice", "_Colors #ff0000 _ColorsCount 1", "0 -1.9 #ff0000, 0 1.9 #ff0000")]
    [InlineData("Juice", "_ColorsCount 0", "0 0 #000000")]
    [InlineData("Custom/LineShader", "_MainTex left _DotsTex white global _DotsTintColor #ff0000", "-1 0 #ffffff, 1 0 #ff0000")]
    [InlineData("Custom/LineShader", "_MainTex left _DotsTex white global _DotsAlphaFactor 0.5 global _LineAlphaFactor 0",
        "-1 0 #808080, 1 0 #808080")]
    [InlineData("Custom/LineShader", "_MainTex left", "-1 0 #ffffff, 1 0 #000000")]
    [InlineData("Mirror", "_MainTex left", "-0.05 0 #ffffff, 0.05 0 #000000")]
    [InlineData("Mirror", "_MainTex left _Mirror 0.1", "-0.05 0 #ffffff, 0.05 0 #4d4d4d, 0.35 0 #4d4d4d, 0.45 0 #000000")]
    [InlineData("Mirror", "_MainTex halves _Blur 0.1", "0 0.45 #ffffff, 0 0 #ff8888, 0 -0.45 #ff0000")]
    [InlineData("Vizav Erazo", "_PaintTex left", "-1 0 #ffffff, 1 0 #000000")]
    [InlineData("ColoringPage", "_MainTex halves _LinesTex left", "-1 -1 #ffffff, 1 -1 #ff0000")]
    [InlineData("ColoringPage", "_MainTex left _LinesTex halves", "-1 -1 #ff0000, 1 -1 #000000")]
    [InlineData("BookPlayer/Default", "_MainTex halves", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("BookPlayer/Default", "_MainTex halves _SecondTex left", "-1 1 #ffffff, -1 -1 #ff0000, 1 1 #000000")]
    [InlineData("BookPlayer/Default", "MASK on _MaskRect -1,-0.5,1.5,9",
        "0 0 #ffffff, 0 1.9 #ffffff, -1.1 0 #000000, 0 -0.6 #000000, 1.6 0 #000000")]
    [InlineData("BookPlayer/Default", "_MaskRect 0,0,0,0 global _PopupClipRect 0,0,0,0", "0 0 #ffffff")]
    [InlineData("BookPlayer/DefaultPopup", "global _PopupClipRect -0.1,-0.2,0.05,1",
        "0 0 #ffffff, -0.9 0 #ffffff, -1 0 #000000, 0.5 0 #000000, 0 -1.04 #ffffff, 0 -1.12 #000000, 0 1.9 #ffffff")]
    [InlineData("BookPlayer/DefaultPopupA8", "_MainTex halves", "0 -1 #ffffff")]
    [InlineData("BookPlayer/DefaultARPaint", "_MainTex left", "-1 0 #ffffff, 1 0 #000000")]
    [InlineData("BookPlayer/DefaultARPaint", "_MainTex left _ARTex halves", "-1 1 #ffffff, -1 -1 #ff0000, 1 -1 #000000")]
    [InlineData("BookPlayer/DefaultARPaintDefault", "_ARTex left", "-1 0 #ffffff, 1 0 #ffffff")]
    [InlineData("BookPlayer/DefaultARPaintAutoFill", "_ARTex halves", "0 1 #ffffff, 0 0.05 #ff0000, 0 -1 #ff0000")]
    [InlineData("BookPlayer/Glow", "_Center 0.5 _Size 4 _Pow 1", "0 0 #ffffff, 0.5 0 #bfbfbf, 1 -1 #ffffff, 1.5 1.5 #000000")]
    [InlineData("BookPlayer/Glow", "_Center 2 _Size 100 _Pow 0.0001", "0 0 #000000, 1.9 1.9 #000000")]
    [InlineData("BookPlayer/GlowA8", "_MainTex halves _Opacity 0.5 _Size 0", "0 1 #808080, 0 -1 #808080")]
    [InlineData("BookPlayer/SoftParticlesPopupAdditive", "_MainTex halves", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("BookPlayer/Coloring", "_OldColor #ff0000 _Color #0000ff _AnimationTex ramp _Transition 0.5",
        "-1.9 0 #0000ff, 1.9 0 #ff0000")]
    [InlineData("BookPlayer/Coloring", "_OldColor #ff0000 _Color #0000ff _AnimationTex ramp _Transition 1", "1.9 0 #0000ff")]
    [InlineData("BookPlayer/Coloring", "_OldColor #00ff00 _Color #0000ff _AnimationTex halves BRUSH on", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("BookPlayer/ScrollText", "_MainTex halves _ScrollTextClipRect 0.25,0.25,0.75,0.75",
        "0 0.9 #ffffff, 0 -0.9 #ff0000, 0 1.1 #000000, -1.1 0 #000000")]
    [InlineData("BookPlayer/ScrollText", "_MainTex halves _Scroll -0.25", "0 1.1 #000000, 0 0.9 #ffffff, 0 -0.9 #ffffff, 0 -1.1 #ff0000")]
    [InlineData("BookPlayer/PagesPanelItem", "_MainTex halves _ButtonTex left _Active 1", "-1 -1 #ffb82e, 1 -1 #ff0000, 1.95 0 #000000")]
    [InlineData("BookPlayer/PagesPanelItem", "_MainTex halves", "0 1 #ffffff")]
    [InlineData("BookPlayer/Font", "_TextClipRect -0.1,-0.2,0.1,0.2 _ClipFade 1000,5,1000,1000",
        "0 1 #ffffff, 0 1.12 #000000, 0 0 #ffffff, 0 -0.54 #808080, 1 0 #000000")]
    [InlineData("BookPlayer/Font", "_TextClipRect -0.1,-0.02,0.1,0.02 _Angle -90", "0 0.9 #ffffff, 0 1 #000000, 0.2 0 #000000")]
    [InlineData("JigsawPiece", "_MainTex left _ImageTex halves", "-1 1 #ffffff, -1 -1 #ff0000, 1 1 #000000")]
    [InlineData("JigsawGuide", "_MainTex halves", "0 -1 #ff0000")]
    [InlineData("JigsawWhiteGuide", "_MainTex left", "-1 0 #ffffff, 1 0 #ffffff")]
    public void Each_shader_draws_what_its_material_says(string shader, string settings, string expected) =>
        AssertDraws(shader, settings, expected);

    [Theory]
    [InlineData(-2, "-0.9 0 #ffffff, 0.9 0 #ffffff, -1.1 0 #000000, 1.1 0 #000000")]
    [InlineData(0, "-0.9 0 #ffffff, 0.9 0 #ff0000")]
    [InlineData(2, "-0.9 0 #ff0000, 0.9 0 #ff0000, -1.1 0 #000000, 1.1 0 #000000")]
    public void A_tall_page_scrolls_in_its_own_units_however_it_is_turned(float scroll, string expected)
    {
        var page = new Mesh();
        foreach (var (x, y) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
        {
            // The page is 4 wide and 8 high around its middle. Its second UV repeats the unscaled
            // place, so that the clip rectangle of -2 to 2 can be given in the page's own units.
            var place = new Vector2(x * 4 - 2, y * 8 - 4);
            page.Add(new MeshVertex(place, (x, y)) { SecondUv = place });
        }
        page.AddQuad(0, 1, 2, 3);
        var material = MaterialOf("BookPlayer/ScrollText");
        material.SetTexture("_MainTex", TextureOf("halves"));
        material.SetVector("_ScrollTextClipRect", (-2, -2, 2, 2));
        material.SetNumber("_Scroll", scroll);
        var transform = _host.Root.Add("page", new MeshRenderer { Mesh = page, Material = material }).Transform;
        transform.Scale = (0.5f, 0.5f, 1);
        // Half size and a quarter turn bring the clipped part to -1 to 1 on the screen, with the
        // page's top to the left. With scroll -2 the point x = 0.9 lies at -1.8 on the page and
        // shows what stands at -1.8 + 2 = 0.2, in the white half; with scroll 2, x = -0.9 shows
        // 1.8 - 2 = -0.2, in the red half.
        transform.Angle = 90;

        Assert.Equal(expected, ColorsLike(expected));
    }

    [Fact]
    public void Words_light_up_by_their_numbers_and_keep_their_shape()
    {
        var text = new Mesh();
        for (var word = 0; word < 4; word++)
        {
            // Each word is one unit wide, word 0 from -2 to -1, and its four corners carry its
            // number in the second UV.
            foreach (var (x, y) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
                text.Add(new MeshVertex((word + x - 2, y * 4 - 2), (x, y)) { SecondUv = (word, 0) });
            text.AddQuad(word * 4, word * 4 + 1, word * 4 + 2, word * 4 + 3);
        }
        var material = MaterialOf("BookPlayer/Karaoke");
        material.SetTexture("_MainTex", TextureOf("left"));
        material.SetColor("_HighlightColor", Color.Parse("#ff8000"));
        // _From is included and _To is not: words 1 and 2 turn orange, while 0 and 3 keep the blue
        // of the renderer. The texture covers only the left half of each word, so the right half
        // stays black, lit or not.
        material.SetNumber("_From", 1);
        material.SetNumber("_To", 3);
        _host.Root.Add("text", new MeshRenderer { Mesh = text, Material = material, Color = Color.Parse("#0000ff") });

        const string Expected = "-1.7 0 #0000ff, -1.3 0 #000000, -0.7 0 #ff8000, -0.3 0 #000000, 0.3 0 #ff8000, 1.3 0 #0000ff";
        Assert.Equal(Expected, ColorsLike(Expected));
    }

    [Fact]
    public void A_page_of_a_book_on_a_table_shows_on_one_side_in_off_screen_pictures_too()
    {
        var page = new Mesh();
        foreach (var (x, y) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
            page.Add(new MeshVertex((x * 4 - 2, y * 4 - 2), (x, y)));
        page.AddQuad(0, 1, 2, 3);
        var material = MaterialOf("FlipBook/PageText");
        material.SetTexture("_MainTex", TextureOf("halves"));
        var transform = _host.Root.Add("page", new MeshRenderer { Mesh = page, Material = material }).Transform;
        _host.AssertColors(("#ffffff", (0, 1)), ("#ff0000", (0, -1)));
        Assert.Equal("0 1 #ffffff, 0 -1 #ff0000", ColorsLike("0 1 #ffffff, 0 -1 #ff0000"));

        // Half a turn about the upright axis shows the back, which stays black. Both ways of
        // reading colours are used before and after it, as they must agree on which side is the
        // front.
        transform.LocalAngles = (0, 180, 0);
        _host.AssertColors(("#000000", (0, 1)));
        Assert.Equal("0 1 #000000", ColorsLike("0 1 #000000"));
    }

    [Fact]
    public void Water_mirrors_what_stands_on_its_upper_edge()
    {
        using var seen = new Texture(Width, Height);
        Shaders.Global.SetTexture("_GlobalReflectionTexture", seen);
        Shaders.Global.SetNumber("_GlobalReflectionVisibility", 1);
        _host.Root.Add("mirror", new Camera { Target = seen, Layers = 1 });
        // The house stands from 1 to 2 and the water lies from 0 to 1, so the picture folds at y =
        // 1: the water at 0.75 shows the white of 1.25, and at 0.25 the red of 1.75.
        _host.Root.Add("house", at: (0, 1.5f),
            new SpriteRenderer { Sprite = Pictures.Halves(top: new Color(1, 0, 0), bottom: Color.White) });
        var water = new SpriteRenderer { Sprite = Pictures.Plain(new Color(0, 0, 1)), Material = MaterialOf("WaterReflection") };
        // The mirror camera doesn't draw this layer, or the water would get into the picture that
        // it reads itself.
        _host.Root.Add("water", at: (0, 0.5f), water).Layer = 1;

        const string Expected = "0 1.75 #ff0000, 0 1.25 #ffffff, 0 0.75 #ffffff, 0 0.25 #ff0000, 0.45 0.05 #ff0000";
        Assert.Equal(Expected, ColorsLike(Expected));
    }
}
