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
        ReadyPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene));
        PlayUntil(() => PlaneGarageController.instance != null);

        var blocks = Scenes.Find("Blocks")!.Transform.Children.Where(block => block.SceneObject.Name.StartsWith("Island") || block.SceneObject.Name.StartsWith("Sub"));
        var renderers = blocks.SelectMany(block => block.SceneObject.GetAllBelow<Renderer>(Search.All), (block, renderer) => (block, renderer)).ToArray();
        Assert.InRange(renderers.Length, 600, 6000);
        foreach (var (block, renderer) in renderers)
        {
            // From the middle of one block, the widest view must not reach the other neighbour, which is switched off.
            var bounds = renderer.WorldBounds;
            var widest = (bounds.Max.Z + FlightCamera.Distance) * MathF.Tan(67 / 2f * Calc.ToRadians) * 16 / 9;
            var reach = MathF.Max(MathF.Abs(bounds.Min.X - block.Position.X), MathF.Abs(bounds.Max.X - block.Position.X));
            Assert.True(reach < 2 * HalfPitch - widest - 5, $"{renderer.SceneObject.Path} reaches {reach:0.0} from the middle, and {widest:0.0} are seen");
        }
        AssertNothingFailed();
    }
}
