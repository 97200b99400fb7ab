namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class ShaderTests(OffscreenWindow window) : DrawnShaders(window, typeof(Shaders).Assembly)
{
    [Theory]
    [InlineData("Sky", "_ColorTop #ff0000 _ColorMidTop #00ff00 _ColorMidBot #0000ff _ColorBot #ffffff",
        "0 1.99 #ff0000, 0 0.667 #00ff00, 0 0 #008080, 0 -0.667 #0000ff, 0 -1.99 #ffffff")]
    [InlineData("Sky", "_ColorTop #303030 _ColorMidTop #202020 _ColorMidBot #101010 _ColorBot #000000",
        "0 1 #242424, 0 0 #181818, 0 -1 #0c0c0c")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 0 _TransitionColor #ff0000", "-1.9 0 #000000, 1.9 0 #000000")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 0.5 _TransitionColor #ff0000", "-1 0 #ff0000, 0 0 #7a0000, 1 0 #000000")]
    [InlineData("Curtain", "_MaskTex ramp _MaskValue 1 _MaskSpread 0 _TransitionColor #ff0000", "-1.9 0 #ff0000, 1.9 0 #ff0000")]
    [InlineData("Gradient", "_Color #000000", "0 1.9 #f8f8f8, 0 0 #808080, 0 -1.9 #080808")]
    [InlineData("Haze", "_MainTex halves _Color #00ff0080", "0 1 #80ff80, 0 -1 #808000")]
    public void Each_shader_draws_what_its_material_says(string shader, string settings, string expected) =>
        AssertDraws(shader, settings, expected);
}
