using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// A hill that the road leads through, with bats. Its origin is the road's level at its left end; the road stays level below it.
/// </summary>
internal static class CaveScenery
{
    public const float Length = 39;

    // Before the car is in, so that it is never out of sight.
    private const float Opens = -8;

    private static readonly AnimatorMachine _hill = new()
    {
        Parameters = [Parameter.Bool("ShouldFadeOut"), Parameter.Bool("ShouldFadeIn")],
        States =
        [
            new("Closed", new("closed", 1, Fade("Front", (0, 1)))) { Transitions = [new("Open", "ShouldFadeOut") { Blend = 0.3f }] },
            new("Open", new("open", 1, Fade("Front", (0, 0)))) { Transitions = [new("Closed", "ShouldFadeIn") { Blend = 0.3f }] },
        ],
    };

    public static SceneObject Make()
    {
        var cave = new Cave { batAnimators = [.. CaveBats.Make().Select(bat => bat.Get<Animator>()!)] };
        var place = new SceneObject("Cave", new Animator(_hill), cave);
        place.Add(RoadScenery.Picture("cave-back", (Length / 2, RoadGround.LaneTop), RoadOrders.OnRoad));
        foreach (var bat in cave.batAnimators)
            place.Add(bat.SceneObject);
        place.Add(Front());

        var flaps = new SoundSource { Clip = Content.Sound("cars/bat-flap") };
        var area = CarArea.Make(Opens, Length, () =>
        {
            cave.EnterCave();
            cave.RebindBatsAnimators();
            flaps.Play();
        });
        area.Get<CarArea>()!._left.Add(cave.ExitCave);
        area.Add(flaps);
        place.Add(area);
        place.Add("Drips", CarArea.Between(0, Length), new SoundLoopInTrigger { transitionDuration = 0.5f },
            new SoundSource { Clip = Content.Sound("cars/cave-drip"), Volume = 0 });
        return place;
    }

    /// <summary>Its foot is before the lane, that of the back behind it: so the lane leads in.</summary>
    private static SceneObject Front()
    {
        var front = RoadScenery.Picture("cave-front", (Length / 2, RoadGround.LaneBottom), RoadOrders.BeforeCar);
        front.Name = "Front";
        var picture = front.Get<SpriteRenderer>()!;
        var drawn = picture.Sprite!.Shape;
        picture.Mode = SpriteMode.Sliced;
        picture.Size = (drawn.Width, drawn.Height + (RoadGround.LaneTop - RoadGround.LaneBottom) / RoadScenery.Scale);
        return front;
    }
}
