using Playhouse.Gameplay;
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

    [Theory]
    [InlineData("helicopter", "controller")]
    [InlineData("pinata", "lantern-left")]
    [InlineData("pinata", "lantern-right")]
    public void What_a_light_lies_over_answers_a_touch_itself(string island, string part)
    {
        using var shore = new IslandRig(island);
        shore.Tap(part);
        Assert.True(Scenes.Find(part)!.Get<TouchReaction>()!.Voice.IsPlaying);
    }

    [Fact]
    public void A_lantern_takes_its_light_along_as_it_sways()
    {
        using var shore = new IslandRig("pinata");
        var lantern = Scenes.Find("lantern-left")!.Transform;
        var light = Scenes.FindAll<Lamp>().MinBy(lamp => Vector3.Distance(lamp.Transform.Position, lantern.Position))!.Transform;
        var (angle, place) = (lantern.Angle, lantern.ToLocal(light.Position));

        shore.Play(0.5f);

        Assert.NotEqual(angle, lantern.Angle, 0.5f);
        Assert.InRange(Vector3.Distance(place, lantern.ToLocal(light.Position)), 0, 0.01f);
    }
}
