using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>The whole flight, in each of the worlds.</summary>
public sealed class WorldTests : GameTests
{
    /// <summary>Half of the way from one block to the next.</summary>
    private const float HalfPitch = 80;

    [Theory]
    [InlineData("Propeller")]
    [InlineData("Helicopter")]
    [InlineData("Jet")]
    [InlineData("Hero")]
    [InlineData("Ribbon")]
    public void Nothing_on_the_land_is_seen_to_come_or_go(string plane)
    {
        Open(GlobalSceneManager.Menu);
        DefaultPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene));
        PlayUntil(() => PlaneGarageController.instance != null);

        var blocks = Scenes.Find("Blocks")!.Transform.Children.Where(block => !block.SceneObject.Name.StartsWith("Hangar")).ToArray();
        Assert.Equal(4, blocks.Length);
        foreach (var block in blocks)
            foreach (var picture in block.SceneObject.GetAllBelow<Renderer>(Search.All))
                AssertUnseenFromAfar(block.Position.X, picture);
        AssertNothingFailed();
    }

    /// <summary>While the camera is in the middle of one block, its neighbours are switched on and off.</summary>
    private static void AssertUnseenFromAfar(float block, Renderer picture)
    {
        const float widestView = 67;
        const float middle = 5;
        var bounds = picture.WorldBounds;
        var seen = (bounds.Max.Z + FlightCamera.Distance) * MathF.Tan(widestView / 2 * Calc.ToRadians) * Screen.Width / Screen.Height;
        var reach = MathF.Max(block - bounds.Min.X, bounds.Max.X - block);
        Assert.True(reach < 2 * HalfPitch - seen - middle, $"{picture.SceneObject.Path} reaches {reach:0.0} units across its block");
    }
}
