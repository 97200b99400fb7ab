/*
 * Checks how materials hold the values of their shader's properties: through a change of shader,
 * copying, tweens and the globals that shaders share. The last test covers the numbers by which
 * shaders turn pixels into screen places. Most scenes need no drawing; the host is there to let
 * time pass for tweens. Values set on Shaders.Global belong to no single material, so a test that
 * sets one changes it for whatever reads that name afterwards.
 */
namespace Stage.Tests;

public sealed class MaterialTests : IDisposable
{
    private static readonly NameId _colorTop = "_ColorTop";

    private static readonly Shader _stripes = new(
        "Stripes", "", ShaderProperty.MainTexture, new("_Colors", ShaderPropertyKind.Colors), new("_Count", 0f));

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_shader_keeps_the_values_that_both_know()
    {
        var picture = Pictures.Plain(Color.White).Texture;
        var material = new Material(_stripes);
        material.SetTexture("_MainTex", picture);
        material.SetNumber("_Count", 2);
        material.SetColors("_Colors", [Color.Black]);

        // Values are matched by name and kind, not by position. The texture and the count of 2
        // survive, the latter in place of the new default of 5. _Colors was a list and is now a
        // single color, so it starts at the new shader's white.
        material.Shader = new Shader("Plain", "",
            new("_Count", 5), new("LIT", ShaderPropertyKind.Switch), new("_Colors", Color.White), ShaderProperty.MainTexture);
        material.SetSwitch("LIT", true);

        Assert.Equal((picture, 2), (material.GetTexture("_MainTex"), material.GetNumber("_Count")));
        Assert.Equal((true, Color.White), (material.GetSwitch("LIT"), material.GetColor("_Colors")));
    }

    [Fact]
    public void Values_are_copied_and_not_shared()
    {
        var source = new Material(_stripes);
        source.SetColors("_Colors", [Color.White, Color.Black]);
        source.SetNumber("_Count", 2);
        source.Queue = 2900;

        var copy = new Material(source);
        source.SetColors("_Colors", [Color.Black]);
        source.SetNumber("_Count", 1);

        Assert.Equal((2, 2900), (copy.GetNumber("_Count"), copy.Queue));
        // Entries beyond those that were set are clear.
        Assert.Equal([Color.White, Color.Black, Color.Clear], copy[copy.Shader.Find("_Colors")].Colors![..3]);
        // Copying replaces the whole list: the second color, black until now, becomes clear
        // because the source was last given only one.
        copy.CopyValues(source);
        Assert.Equal([Color.Black, Color.Clear], copy[copy.Shader.Find("_Colors")].Colors![..2]);
    }

    [Fact]
    public void More_colors_than_a_shader_takes_are_refused()
    {
        var error = Assert.Throws<ArgumentException>(() => new Material(_stripes).SetColors("_Colors", new Color[17]));
        Assert.Contains("takes 16 colors, not 17", error.Message);
    }

    [Fact]
    public void Setting_values_makes_no_garbage()
    {
        // The materials are made outside the measured part, since making them allocates.
        var (sky, stripes) = (new Material(Shaders.Sky), new Material(_stripes));
        Assert.Equal(0, Garbage.Of(() =>
        {
            sky.SetColor(_colorTop, Color.Black);
            sky.SetOffset("_MainTex", (0.5f, 0));
            stripes.SetColors("_Colors", [Color.White, Color.Black]);
            Shaders.Global.SetNumber("_Light", 0.5f);
        }));
    }

    [Fact]
    public void Tweens_move_the_values_of_materials()
    {
        var sky = new Material(Shaders.Sky);
        sky.ColorTo(_colorTop, Color.Black, 1).Ease(Ease.Linear);
        sky.OffsetTo("_MainTex", (2, 0), 1).Ease(Ease.Linear);
        Shaders.Global.NumberTo("_Light", 1, 1).Ease(Ease.Linear);

        _host.Play(0.5f);

        Assert.Equal(0.5f, sky.GetColor(_colorTop).R, 0.02f);
        // The offset covers 2 units in a second, twice the way of the color, so being one frame
        // off weighs double: 2 / 60 = 0.033.
        Assert.Equal(1, sky.GetOffset("_MainTex").X, 0.04f);
        Assert.Equal(0.5f, Shaders.Global.GetNumber("_Light"), 0.02f);
    }

    [Fact]
    public void A_global_value_begins_as_its_shader_says_and_keeps_what_was_set_before()
    {
        // Both names get a value before a shader declares them. _Wind keeps 0.3 over the declared
        // 0.1, and _Lamps, set as a single color, must still give the material a list of full
        // length.
        Shaders.Global.SetNumber("_Wind", 0.3f);
        Shaders.Global.SetColor("_Lamps", Color.White);

        var material = new Material(new Shader(
            "Street",
            "",
            new("_Fog", 0.7f) { IsGlobal = true },
            new("_Wind", 0.1f) { IsGlobal = true },
            new("_Lamps", ShaderPropertyKind.Colors) { IsGlobal = true }));

        Assert.Equal((0.7f, 0.3f), (Shaders.Global.GetNumber("_Fog"), Shaders.Global.GetNumber("_Wind")));
        Assert.Equal((0.7f, 0.3f), (material[0].Vector.X, material[1].Vector.X));
        Assert.Equal(Shader.ColorCount, material[2].Colors!.Length);
    }

    [Theory]
    [InlineData(0, 70, false, 0, 70, -1, -1)]
    [InlineData(0, 70, false, 640, 430, 1, 1)]
    [InlineData(0, 70, false, 320, 250, 0, 0)]
    [InlineData(0, 0, true, 0, 0, -1, 1)]
    [InlineData(0, 0, true, 640, 360, 1, -1)]
    public void Shaders_see_the_same_screen_in_windows_and_textures(
        float left, float bottom, bool isTexture, float x, float y, float seenX, float seenY)
    {
        // X and Y of the frame scale a pixel's place, Z and W shift it, so that the viewport runs
        // from -1 to 1. In the window, height 70 gives -1 and 430 gives 1; in a texture up and
        // down are swapped, and 0 gives 1.
        var frame = new GlViewport(new Rect(left, bottom, 640, 360), isTexture).Frame;
        Assert.Equal(seenX, x * frame.X + frame.Z, 0.0001f);
        Assert.Equal(seenY, y * frame.Y + frame.W, 0.0001f);
    }
}
