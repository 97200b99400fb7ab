using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// A hill that the road leads through, with bats. Its origin is the road's level at its left end; the road stays level below it.
/// </summary>
internal static class CaveScenery
{
    public const float Length = 39;

    private const float PostsFromMiddle = 15;

    // Before the car is in, so that it is never out of sight.
    private const float Opens = -8;

    private static readonly AnimatorMachine _hill = new()
    {
        Parameters = [Parameter.Bool("ShouldFadeOut"), Parameter.Bool("ShouldFadeIn")],
        States =
        [
            new("Closed", new("closed", 1, Fade("Front", (0, 1)))) { Transitions = [new("Open", "ShouldFadeOut") { Blend = 0.15f }] },
            new("Open", new("open", 1, Fade("Front", (0, 0)))) { Transitions = [new("Closed", "ShouldFadeIn") { Blend = 0.15f }] },
        ],
    };

    public static SceneObject Make()
    {
        var cave = new Cave { batAnimators = [.. CaveBats.Make().Select(bat => bat.Get<Animator>()!)] };
        var place = new SceneObject("Cave", new Animator(_hill), cave);
        place.Add(RoadScenery.Picture("cave-back", (Length / 2, RoadGround.LaneTop), RoadSortingOrders.OnRoad));
        foreach (var bat in cave.batAnimators)
            place.Add(bat.SceneObject);
        foreach (var part in Front())
            place.Add(part);

        var flaps = new SoundSource { Clip = Content.Sound("cars/bat-flap") };
        var area = CarTriggerZone.Make(Opens, Length, () =>
        {
            cave.EnterCave();
            cave.RebindBatsAnimators();
            flaps.Play();
            Scenes.Find<VolumeDown>()?.ChangeVolume();
        });
        area.Get<CarTriggerZone>()!._left.Add(() =>
        {
            cave.ExitCave();
            Scenes.Find<VolumeDown>()?.ResetVolume();
        });
        area.Add(flaps);
        place.Add(area);
        place.Add("Drips", CarTriggerZone.Between(0, Length), new SoundLoopInTrigger { transitionDuration = 0.5f },
            new SoundSource { Clip = Content.Sound("cars/cave-drip"), Volume = 0 });
        return place;
    }

    /// <summary>
    /// The hill, and the posts of its openings, which stay. Their feet are before the lane, those of the back behind it: so the lane
    /// leads in.
    /// </summary>
    private static IEnumerable<SceneObject> Front()
    {
        var hill = Tall("cave-front", Length / 2);
        hill.Name = "Front";
        var left = Tall("cave-post", Length / 2 - PostsFromMiddle);
        var right = Tall("cave-post", Length / 2 + PostsFromMiddle);
        right.Transform.Scale = Vector3.Scale(right.Transform.Scale, (-1, 1, 1));
        return [hill, left, right];
    }

    private static SceneObject Tall(string drawing, float x)
    {
        var thing = RoadScenery.Picture(drawing, (x, RoadGround.LaneBottom), RoadSortingOrders.BeforeCar);
        var picture = thing.Get<SpriteRenderer>()!;
        var drawn = picture.Sprite!.Shape;
        picture.Mode = SpriteMode.Sliced;
        picture.Size = (drawn.Width, drawn.Height + (RoadGround.LaneTop - RoadGround.LaneBottom) / RoadScenery.Scale);
        return thing;
    }
}
