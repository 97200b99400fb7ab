using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What stands on land, under a finger.</summary>
public sealed class LandmarkTests
{
    [Fact]
    public void A_lighthouse_shines_for_a_moment_when_touched_but_not_on_an_island_that_is_closed()
    {
        using var route = new RouteRig(ConstantsBoat.portSeaport, seed: 1);
        var island = route.Visit("seaport");
        var lamp = island.GetAllBelow<Lamp>(Search.All).Single(static lamp => lamp.SceneObject.Name == "lights-lighthouse");

        route.Tap("lights-lighthouse");
        Assert.False(Shines());

        island.Get<Island>()!.Open();
        route.Play(1);
        route.Tap("lights-lighthouse");
        Assert.True(Shines());
        route.Play(2.5f);
        Assert.False(Shines());

        // Others are seen at night alone.
        bool Shines() => lamp.SceneObject.GetBelow<SpriteRenderer>()!.Material == null;
    }

    [Fact]
    public void What_the_wind_moves_answers_a_touch_too()
    {
        using var route = new RouteRig(ConstantsBoat.portSeaport, seed: 1);
        var island = route.Visit("seaport");
        var kite = island.Child("island-seaport")!.Child("kite")!;
        island.Get<Island>()!.Open();
        route.Play(1);
        Assert.InRange(HighestTurn(), 1, 7.1f);

        route.Tap("kite");
        Assert.InRange(HighestTurn(), 7.5f, 9);
        Assert.InRange(HighestTurn(), 1, 7.1f);

        float HighestTurn()
        {
            var highest = 0f;
            for (var i = 0; i < 30; i++)
            {
                route.Play(0.1f);
                highest = MathF.Max(highest, Calc.AngleBetween(0, kite.Transform.Angle));
            }
            return highest;
        }
    }
}
