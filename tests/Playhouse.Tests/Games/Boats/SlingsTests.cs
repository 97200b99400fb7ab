using Director;
using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What flings boats at sea, played by a finger, and that each sling gives the boat back.</summary>
public sealed class SlingsTests
{
    /// <summary>Units a second up or down that frighten the hero.</summary>
    private const float Frightening = 11;

    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [MemberData(nameof(Boats))]
    public void A_boat_that_is_lifted_into_the_palm_is_drawn_back_and_flies_far(string boat)
    {
        using var sea = new SeaRig(boat);
        var palm = SeaRig.Place(SlingPalm.AsTemplate(), sea.Body.Position.X + 5);
        var controller = palm.Object.GetBelow<CatapultPalmController>()!;
        HangIn(sea, controller);
        sea.Move(sea.OnBoat - (700, 100));
        sea.Play(1);
        Assert.InRange(sea.Body.Position.X, palm.X - 2.5f, palm.X - 0.5f);

        sea.Release();
        var (farthest, fastest) = Watch(sea, 3);
        Assert.InRange(farthest.X, palm.X + 22, palm.X + 60);
        Assert.InRange(farthest.Y, 1, 9);
        Assert.InRange(fastest, 1, Frightening);
        Assert.Equal((CatapultPalmController.CatapultStates.Untied, true, false), (controller.CurrentState, sea.Boat.isTouchable, sea.Boat.joint.Enabled));
    }

    [Theory]
    [MemberData(nameof(Boats))]
    public void A_boat_that_is_pushed_into_the_catapult_is_thrown_back(string boat)
    {
        using var sea = new SeaRig(boat);
        var catapult = SeaRig.Place(ElasticCatapult.AsTemplate(), sea.Body.Position.X + 6);
        sea.Press(sea.OnBoat);
        for (var i = 0; i < 4; i++)
            sea.Move(sea.OnBoat + (250, 0));
        sea.Play(0.6f);
        Assert.InRange(sea.Body.Position.X, catapult.X - 1.5f, catapult.X + 2);

        sea.Release();
        var (_, fastest) = Watch(sea, 3);
        Assert.InRange(sea.Body.Position.X, catapult.X - 45, catapult.X - 15);
        Assert.InRange(fastest, 5, Frightening);
    }

    private static void HangIn(SeaRig sea, CatapultPalmController palm)
    {
        sea.Press(sea.OnBoat);
        sea.Move(Camera.Main!.ToScreen(palm.Transform.Position));
        sea.PlayUntil(() => palm.CurrentState == CatapultPalmController.CatapultStates.Tied);
    }

    /// <returns>How far and high the boat flies, and its greatest speed up or down.</returns>
    private static (Vector2 Farthest, float Fastest) Watch(SeaRig sea, float seconds)
    {
        var (farthest, fastest) = (sea.Body.Position, 0f);
        for (var i = 0; i < seconds * 60; i++)
        {
            sea.Frame();
            farthest = Vector2.Max(farthest, sea.Body.Position);
            fastest = MathF.Max(fastest, MathF.Abs(sea.Body.Velocity.Y));
        }
        return (farthest, fastest);
    }
}
