/*
 * Checks that WorldSpaceReflection publishes its texture and visibility as global shader values,
 * and takes the texture back when its object is destroyed. The tests read these values through
 * Published, so they see what a shader would get.
 */
namespace Playhouse.Tests.Core;

public sealed class ReflectionTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_reflection_takes_the_place_of_the_one_before_and_goes_with_its_camera()
    {
        var reflection = new WorldSpaceReflection { _reflectionVisibility = 0.6f, _reflectionMagnitude = 0.1f };
        var mirror = _host.Root.Add("Mirror", new Camera(), reflection);
        _host.Frame();
        // The texture is held here because Published reads the global value anew at each call and
        // will return the replacement later.
        var first = Published!;
        Assert.Equal((960, 540, true), (first.Width, first.Height, first.Repeat));
        Assert.Equal(0.6f, Shaders.Global.GetNumber("_GlobalReflectionVisibility"));

        // The changed factor takes effect through SetReflection, which must release the earlier
        // texture as well as publish a new one. Factor 2 halves the first width, from 960 to 480.
        reflection._downResFactor = 2;
        reflection.SetReflection();
        Assert.True(first.IsGone);
        Assert.Equal(480, Published!.Width);

        mirror.DestroyNow();
        Assert.Null(Published);
    }

    [Fact]
    public void A_reflection_without_a_camera_is_an_error()
    {
        _host.Root.Add("Mirror", new WorldSpaceReflection());
        _host.Frame();
        Assert.Contains("needs a camera", Assert.Single(_host.Errors));
        Assert.Null(Published);
    }

    private static Texture? Published => Shaders.Global.GetTexture("_GlobalReflectionTexture");
}
