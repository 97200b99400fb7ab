/*
 * Builds a scene object with two cubs on sledges and a snow drift before them. Make places the
 * cubs from a table, and Cub gives each its figure, animator, touch reaction and slide, beside a
 * trigger area of its own. When that area is entered, the cub cheers and its slide gets three
 * delayed calls, jump, fall and move, which have to come in that order. The area is then
 * destroyed, so the ride happens once.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// Two cubs on sleds behind the road, who jump over a heap of snow as the car comes, and slide away. The first begins at its origin;
/// the road goes on evenly for 40 units.
/// </summary>
internal static class SledgeRun
{
    private const float Notices = 40;

    /// <summary>
    /// Both ends count from the start of the jump, not from the trigger: the fall begins after 0.5
    /// seconds and the last slide after 1.7.
    /// </summary>
    private const float JumpEnds = 0.5f;
    private const float FallEnds = JumpEnds + 1.2f;

    // A somersault goes about the cub's middle.
    private const float Sledge = -2.4f;
    private const float Seat = Sledge + 1;

    private static readonly (string Drawing, float X, float Delay, float Height, bool Turns)[] _cubs =
        [("cars_winter/snow-child-a", 0, 0.2f, 5, false), ("cars_winter/snow-child-b", -6, 0.6f, 10, true)];

    private static readonly Clip _waits = new("waits", 2,
        Turn("arm-left", ToAndFro(2, 2, -5, 20)),
        Turn("arm-right", ToAndFro(2, 2, 5, -20)),
        Turn("head", ToAndFro(2, 1, -5, 5)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _cheers = new("cheers", 0.4f,
        Turn("arm-left", ToAndFro(0.4f, 1, 0, 30)),
        Turn("arm-right", ToAndFro(0.4f, 1, 0, -30)),
        Turn("head", ToAndFro(0.4f, 1, -4, 4)))
    { Loops = true };

    /// <summary>
    /// No transition joins the two states. Play("Cheers") in Cub is what leaves the waiting, and as
    /// the cheering loops, it goes on from then.
    /// </summary>
    private static readonly AnimatorMachine _machine = new() { States = [new("Waits", _waits), new("Cheers", _cheers)] };

    /// <param name="drop">How far the road goes down in the next 35 units.</param>
    public static SceneObject Make(float drop)
    {
        var run = new SceneObject("Sledge run");
        // Taking Sledge away (adding 2.4) cancels the picture's offset inside the cub, so that the
        // runners lie at Verge - 0.3 while the origin stays at the middle.
        foreach (var (drawing, x, delay, height, turns) in _cubs)
            run.Add(Cub(drawing, delay, (height, -drop), turns), at: (x, RoadGround.Verge - 0.3f - Sledge));
        run.Add(RoadScenery.Picture("cars_winter/snow-drift", (7, RoadGround.Foot), RoadSortingOrders.Scenery + 1));
        return run;
    }

    private static SceneObject Cub(string drawing, float delay, (float Top, float Bottom) height, bool turns)
    {
        var child = Content.Figure(drawing, RoadScenery.Scale);
        var animator = child.Add(new Animator(_machine));
        child.Add(new TouchReaction { _sound = Content.Sound("cars_winter/snow-kids"), _reaction = () => animator.Play("Cheers") });
        var slide = new SnowKidsAnimation
        {
            jumpPoint = (8, height.Top),
            fallPoint = (30, height.Bottom),
            movePoint = (75, height.Bottom + 3),
            shouldRotate = turns,
        };
        var cub = new SceneObject("Cub",
            RoadScenery.Picture("cars_winter/sledge", (0, Sledge), order: 0), slide,
            new SortingGroup { Order = RoadSortingOrders.Scenery });
        cub.Add(child, at: (0, Seat));
        var area = CarTriggerZone.Make(-Notices, 0, () =>
        {
            child.Get<TouchReaction>()!.React();
            // With the second cub's delay of 0.6, it jumps at 0.6 seconds, falls at 1.1 and slides
            // off at 2.3.
            slide.Delay(slide.Jump, delay);
            slide.Delay(slide.Fall, delay + JumpEnds);
            slide.Delay(slide.Move, delay + FallEnds);
        });
        // Away for good.
        area.Get<CarTriggerZone>()!._entered.Add(area.Destroy);
        return new SceneObject("Cub's way", cub, area);
    }
}
