/*
 * Starts a real flight, puts one friend into the scene and lets the plane run into it three times,
 * switching the friend off and on between the visits. PlacesIn notes the untouched layout once,
 * and each visit measures movement against that note and then expects the same layout back.
 * TakeOff has to run first, since Plane reads PlaneData.instance with no check for null.
 */
using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Friends in the sky are made once, and come again and again.</summary>
public sealed class ComesAgainTests : GameTests
{
    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    [Theory]
    [InlineData("Helicopter", "meet-fortress")]
    [InlineData("Helicopter", "meet-penguins")]
    [InlineData("Hero", "meet-pinata")]
    public void What_was_pushed_sunk_or_thrown_is_in_its_place_again(string plane, string name)
    {
        TakeOff(plane);
        var friend = Scenes.Active.Root.Add(Encounters.All.Single(friend => friend.Name == name).Make(), at: (200, 20));
        var fresh = PlacesIn(friend);
        for (var visit = 0; visit < 3; visit++)
        {
            // Thirty steps of 0.1 seconds give the plane 3 seconds to get through the friend from
            // 6 units to its left.
            Plane.Transform.Position = friend.Transform.Position - (6, 0, 0);
            var farthest = 0f;
            for (var i = 0; i < 30; i++)
            {
                Running.Play(0.1f);
                // The greatest distance of the whole visit is kept, so a body that swings back
                // before the end still counts. Zip pairs by index, which needs the bodies in the
                // same order as in the first note.
                farthest = MathF.Max(farthest, fresh.Zip(PlacesIn(friend), Vector2.Distance).Max());
            }
            Assert.True(farthest > 1, $"The plane moved nothing by more than {farthest}");
            // The frame in between lets the game run once without the friend. Nothing is played
            // after switching it on, so forces have had no time to move anything before the
            // comparison.
            friend.Active = false;
            Running.Frame();
            friend.Active = true;
            Assert.Equal(fresh, PlacesIn(friend));
        }
        AssertNothingFailed();
    }

    /// <summary>Of all that is moved by forces, a point below its middle: so turns count too.</summary>
    private static Vector2[] PlacesIn(SceneObject friend) =>
    [
        .. from body in friend.GetAllBelow<Body>(Search.All)
           let place = friend.Transform.ToLocal(body.Transform.ToWorld((0, -1)))
           select new Vector2(MathF.Round(place.X, 2), MathF.Round(place.Y, 2)),
    ];

    private void TakeOff(string plane)
    {
        var flight = ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene);
        Open(GlobalSceneManager.Menu);
        ReadyPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(flight);
        PlayUntil(() => Running.IsIn(flight));
        // Taps are repeated until one of them starts the plane.
        PlayUntil(() =>
        {
            Running.Tap((960, 640));
            return Plane.Mode == PlaneMode.Autopilot;
        });
        // From here on no other friend can get in the way and push things about.
        Spawner.IsSpawningAllowed = false;
    }
}
