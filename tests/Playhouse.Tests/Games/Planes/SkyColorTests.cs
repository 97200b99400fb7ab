using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

public sealed class SkyColorTests : IDisposable
{
    private readonly SkyRig _sky = new();
    private readonly SpriteRenderer _picture = new() { Material = new Material(Shaders.Gradient) };

    public SkyColorTests()
    {
        _picture.Material!.SetColor("_Color", Color.White);
        _picture.Material.SetColor("_Color2", Color.White);
        _sky.Root.Add("Sky", _picture);
    }

    private (Color Bottom, Color Top) Shown => (_picture.Material!.GetColor("_Color"), _picture.Material.GetColor("_Color2"));

    public void Dispose() => _sky.Dispose();

    [Theory]
    [InlineData(-3, 0)]
    [InlineData(52, 0.5f)]
    [InlineData(104, 1)]
    public void It_darkens_with_the_height_of_the_plane_and_is_put_back(float height, float darkness)
    {
        var view = new PlaneSkyView
        {
            mSkyImage = _picture,
            mBottomGradient = new(Color.White, Color.Black),
            mTopGradient = new(Color.Black, Color.White),
        };
        var holder = _sky.Root.Add("View", view);
        _sky.Plane.Transform.Position = (0, height);
        _sky.Play(0.1f);
        Assert.Equal(Color.Lerp(Color.White, Color.Black, darkness), Shown.Bottom);
        Assert.Equal(Color.Lerp(Color.Black, Color.White, darkness), Shown.Top);

        holder.Destroy();
        _sky.Play(0.1f);
        Assert.Equal((Color.White, Color.White), Shown);
    }
}
