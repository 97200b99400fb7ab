using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>A friend in the sky is made once and shown again at each meeting: each time it has to be as it was at first.</summary>
public sealed class FriendResetTests : EncounterTests
{
    [Theory]
    [InlineData("Helicopter", "meet-fortress")]
    [InlineData("Helicopter", "meet-penguins")]
    [InlineData("Hero", "meet-pinata")]
    public void What_was_pushed_sunk_or_thrown_is_in_its_place_again(string plane, string name)
    {
        TakeOff(plane, seed: 1);
        Spawner.IsSpawningAllowed = false;
        var friend = Scenes.Active.Root.Add(Encounters.All.Single(friend => friend.Name == name).Make(), at: (200, 20));
        Running.Play(0.2f);
        var fresh = PlacesIn(friend);
        for (var visit = 0; visit < 3; visit++)
        {
            Plane.Transform.Position = friend.Transform.Position - (6, 0, 0);
            var farthest = 0f;
            // The first times it is left in the middle of it.
            for (var i = 0; i < 12 + 9 * visit; i++)
            {
                Running.Play(0.1f);
                farthest = MathF.Max(farthest, fresh.Zip(PlacesIn(friend), Vector2.Distance).Max());
            }
            Assert.True(farthest > 1, $"The plane moved nothing by more than {farthest}");
            friend.Active = false;
            Plane.Transform.Position = Vector3.Zero;
            Running.Frame();
            friend.Active = true;
            Running.Play(0.2f);
            var again = PlacesIn(friend);
            Assert.Equal(fresh.Length, again.Length);
            Assert.All(friend.GetAllBelow<Animator>(Search.All), static animator => Assert.True(animator.Enabled, $"{animator} is off"));
            Assert.All(fresh.Zip(again, Vector2.Distance), static distance => Assert.InRange(distance, 0, 0.05f));
        }
        AssertNothingFailed();
    }

    /// <summary>A point below the middle of each body, seen from the friend. The middle itself would not show that it turned.</summary>
    private static Vector2[] PlacesIn(SceneObject friend) =>
        [.. friend.GetAllBelow<Body>(Search.All).Select(body => (Vector2)friend.Transform.ToLocal(body.Transform.ToWorld((0, -1))))];
}
