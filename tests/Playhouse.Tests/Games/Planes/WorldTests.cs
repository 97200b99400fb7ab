using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Workshop and flight in each of the worlds.</summary>
public sealed class WorldTests : GameTests
{
    /// <summary>Half of the way from one block to the next.</summary>
    private const float HalfPitch = 80;

    public static TheoryData<string> Planes => [.. PlaneTemplates.All.Select(model => model.Name)];

    [Theory]
    [MemberData(nameof(Planes))]
    public void The_land_of_the_plane_is_seen_from_the_workshop(string plane)
    {
        OpenWith(plane, ConstantsPlanes.planesGarageScene);
        PlayUntil(() => PaintDepartment.Instance != null);
        Assert.EndsWith("-view", Scenes.Find("View")!.Get<SpriteRenderer>()!.Sprite!.Name, StringComparison.Ordinal);
        AssertNothingFailed();
    }

    [Theory]
    [MemberData(nameof(Planes))]
    public void Nothing_on_the_land_is_seen_to_come_or_go(string plane)
    {
        OpenWith(plane, ConstantsPlanes.planesScene);
        PlayUntil(() => PlaneGarageController.instance != null);

        var blocks = Scenes.Find("Blocks")!.Transform.Children.Where(block => !block.SceneObject.Name.StartsWith("Hangar")).ToArray();
        Assert.Equal(4, blocks.Length);
        foreach (var block in blocks)
            foreach (var picture in block.SceneObject.GetAllBelow<Renderer>(Search.All))
                AssertUnseenFromAfar(block.Position.X, picture);
        AssertNothingFailed();
    }

    private void OpenWith(string plane, string scene)
    {
        Open(GlobalSceneManager.Menu);
        DefaultPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(scene));
    }

    /// <summary>While the camera is in the middle of one block, its neighbors are switched on and off.</summary>
    private static void AssertUnseenFromAfar(float block, Renderer picture)
    {
        const float widestView = 67;
        const float middle = 5;
        var bounds = picture.WorldBounds;
        var seen = (bounds.Max.Z + PlaneCameraRig.Distance) * MathF.Tan(widestView / 2 * Calc.ToRadians) * Screen.Width / Screen.Height;
        var reach = MathF.Max(block - bounds.Min.X, bounds.Max.X - block);
        Assert.True(reach < 2 * HalfPitch - seen - middle, $"{picture.SceneObject.Path} reaches {reach:0.0} units across its block");
    }
}
