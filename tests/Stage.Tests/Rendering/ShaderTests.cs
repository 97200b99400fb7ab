namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class ShaderTests(OffscreenWindow window) : DrawnShaders(window, typeof(Shaders).Assembly)
{
    [Theory]
    [InlineData("Sky", "_ColorTop #ff0000 _ColorMidTop #00ff00 _ColorMidBot #0000ff _ColorBot #ffffff",
        "0 1.99 #ff0000, 0 0.667 #00ff00, 0 0 #008080, 0 -0.667 #0000ff, 0 -1.99 #ffffff")]
    [InlineData("Sky", "_ColorTop #303030 _ColorMidTop #202020 _ColorMidBot #101010 _ColorBot #000000",
        "0 1 #242424, 0 0 #181818, 0 -1 #0c0c0c")]
    [InlineData("Twilight", "_MainTex halves", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("Twilight", "_MainTex halves _Color #404040", "0 1 #404040, 0 -1 #131313")]
    [InlineData("Dye", "_MainTex halves _From #c00000 _To #0000c0", "0 1 #ffffff, 0 -1 #0000ff")]
    [InlineData("Dye", "_MainTex halves _From #00ff00 _To #0000ff", "0 1 #ffffff, 0 -1 #ff0000")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 0 _TransitionColor #ff0000", "-1.9 0 #000000, 1.9 0 #000000")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 0.5 _TransitionColor #ff0000", "-1 0 #ff0000, 0 0 #7a0000, 1 0 #000000")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 1 _MaskSpread 0 _TransitionColor #ff0000", "-1.9 0 #ff0000, 1.9 0 #ff0000")]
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
    public void Each_shader_draws_what_its_material_says(string shader, string settings, string expected) =>
        AssertDraws(shader, settings, expected);

    [Fact]
    public void Water_mirrors_what_stands_on_its_upper_edge()
    {
        using var seen = new Texture(Width, Height);
        Shaders.Global.SetTexture("_GlobalReflectionTexture", seen);
        Shaders.Global.SetNumber("_GlobalReflectionVisibility", 1);
        _host.Root.Add("mirror", new Camera { Target = seen, Layers = 1 });
        _host.Root.Add("house", at: (0, 1.5f),
            new SpriteRenderer { Sprite = Pictures.Halves(top: new Color(1, 0, 0), bottom: Color.White) });
        var water = new SpriteRenderer { Sprite = Pictures.Plain(new Color(0, 0, 1)), Material = MaterialOf("WaterReflection") };
        _host.Root.Add("water", at: (0, 0.5f), water).Layer = 1;

        const string Expected = "0 1.75 #ff0000, 0 1.25 #ffffff, 0 0.75 #ffffff, 0 0.25 #ff0000, 0.45 0.05 #ff0000";
        Assert.Equal(Expected, ColorsLike(Expected));
    }
}
