using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The times of the day on a trip.</summary>
public sealed class DayAndNightTests : GameTests
{
    private static DayNightController Day => DayNightController.instance!;

    private static Color Light => DayLight.Scenery.GetColor("_Color");

    [Fact]
    public void A_boat_that_passes_a_border_brings_another_time_and_one_that_turns_back_does_not()
    {
        OpenSea();
        foreach (var (ways, time) in (ReadOnlySpan<(float[], DayConditions)>)
        [
            ([-20, -1, -20], DayConditions.Day),
            ([-20, -1, 20], DayConditions.Night),
            ([20, 1, 20], DayConditions.Night),
            ([20, 1, -20], DayConditions.Day),
            // An island's berth may lie behind the border.
            ([20], DayConditions.Night),
        ])
        {
            foreach (var way in ways)
            {
                BoatDrag.instance!.rigid.Position = (SkyZones.NightBegins + way, BoatDrag.instance.yPosition);
                Running.Play(0.1f);
            }
            Assert.Equal(time, Day.currentCondition);
        }
    }

    [Fact]
    public void At_night_lamps_moon_stars_and_fireflies_shine_and_the_next_trip_begins_in_the_morning()
    {
        OpenSea();
        var morning = Light;
        Assert.Equal((0, false), Night());

        Day.ApplyDayCondition(DayConditions.Night);
        Running.Play(Day._transitionTime + 1);
        Assert.Equal((1, true), Night());
        Assert.Equal(Day.GetCurrentFarIslandColor().ToString(), Light.ToString());

        Day.ApplyDayCondition(DayConditions.Day);
        Running.Play(Day._transitionTime * 2 + 1);
        Assert.Equal((0, false), Night());

        Day.ApplyDayCondition(DayConditions.Night);
        Running.Play(1);
        OpenSea();
        Assert.Equal((DayConditions.Morning, morning), (Day.currentCondition, Light));
        Assert.Equal((0, false), Night());

        static (float Lamps, bool IsMoonThere) Night()
        {
            var moon = Scenes.Find<MoonController>()!.SceneObject.Child("Place")!.Child("Picture")!.Active;
            Assert.Equal(moon, Scenes.Find<FireFliesController>() is { SceneObject.ActiveInTree: true });
            Assert.Equal(moon, Scenes.Find<ConstellationFade>()!.SceneObject.Child("Picture")!.Active);
            return (DayLight.Lamps.GetColor("_Color").A, moon);
        }
    }

    [Fact]
    public void A_firefly_feels_a_finger_wherever_it_dances()
    {
        OpenSea();
        Day.ApplyDayCondition(DayConditions.Night);
        Running.Play(0.1f);
        var fireflies = Scenes.Find<FireFliesController>()!.SceneObject.GetAllBelow<TouchReaction>();
        Assert.NotEmpty(fireflies);

        Watch(seconds: 8, () => Assert.All(fireflies, firefly =>
            Assert.True(firefly.Get<Collider>()!.Contains(firefly.SceneObject.GetBelow<SpriteRenderer>()!.WorldBounds.Center))));
    }

    [Fact]
    public void The_sun_stands_where_no_open_island_hides_it()
    {
        OpenSea();
        var sun = Scenes.Find<OpenSkyPosition>()!.Transform;
        var island = Scenes.FindAll<Island>(Search.All).MinBy(static island => island.Transform.Position.X)!;
        BoatDrag.instance!.rigid.Position = (island.Transform.Position.X, BoatDrag.instance.yPosition);
        Running.Play(1);
        island.Open();
        Running.Play(2);
        Assert.Equal(island._skyPosition!.Position with { Z = 0 }, sun.Position with { Z = 0 });

        Island.CloseIsland();
        Running.Play(2);
        Assert.Equal(Vector3.Zero, sun.LocalPosition);
    }

    [Fact]
    public void Stars_that_are_touched_show_the_figure_hidden_in_them()
    {
        OpenSea();
        Day.ApplyDayCondition(DayConditions.Night);
        Running.Play(Day._transitionTime + 1);
        var picture = Scenes.Find<ConstellationFade>()!.SceneObject.Child("Picture")!;
        var figure = picture.Get<Figure>()!.Part("figure").GetBelow<SpriteRenderer>()!;
        Assert.Equal(0, figure.Color.A);

        picture.Get<TouchReaction>()!._reaction!();
        Running.Play(1);
        Assert.Equal(1, figure.Color.A, 0.01f);
        Running.Play(6);
        Assert.Equal(0, figure.Color.A);
    }

    [Fact]
    public void Who_flies_by_moves_answers_again_and_again_and_makes_room_for_an_open_island()
    {
        OpenSea();
        foreach (var template in FlyingScenery.AsTemplates())
        {
            var thing = template.Make();
            var (flying, touch) = (thing.GetBelow<FlyingObjects>()!, thing.GetBelow<TouchReaction>()!);
            Running.Play(0.2f);
            var place = Place();
            Running.Play(1.5f);
            Assert.True(Vector3.Distance(place, Place()) > 0.05f, template.Key);

            var animator = flying.Get<Animator>()!;
            for (var i = 0; i < 2; i++)
            {
                touch.React();
                Running.Play(0.2f);
                Assert.True(animator.IsIn(FlyingObjects.Answering));
            }
            Running.Play(4);
            Assert.False(animator.IsIn(FlyingObjects.Answering));

            flying.DisableObject();
            Assert.False(touch.SceneObject.ActiveInTree);
            flying.EnableObject();
            Assert.True(touch.SceneObject.ActiveInTree);

            // A finger finds it where it is seen.
            Vector3 Place() => thing.Transform.ToLocal(touch.Get<Collider>()!.WorldBounds.Center);
        }
    }

    private void OpenSea()
    {
        Open(BoatScenes.Sea);
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
    }
}
