/*
 * Builds a merry-go-round whose horses rise and sink in turn while its roof rocks. `Rides` works
 * out the keys of one horse, and `_turns` joins three of them into a loop. `Make` hands the same
 * animation starter and organ sound to the touch reaction and to the trigger zone's object, so
 * finger and car work the same two parts.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A merry-go-round that the car or a finger starts. It stands behind the road at its origin.</summary>
internal static class Carousel
{
    private const float Notices = 36;
    private const float Round = 0.9f;

    /// <summary>
    /// Each horse has seven keys for six steps, so the last repeats the first and the loop closes
    /// without a jerk. "horse-2" begins and ends at sin(120°) * 0.2, about 0.17.
    /// </summary>
    private static readonly Clip _turns = new("turns", Round,
        Rides("horse-1", 0), Rides("horse-2", 1), Rides("horse-3", 2), Turn("roof", ToAndFro(Round, 1, -1.5f, 1.5f)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new() { States = [new("Turns", _turns)] };

    public static SceneObject Make()
    {
        // Made before the figure, because the touch reaction captures both and the outer object
        // takes them too.
        var (start, organ) = (new AnimationPlay(), new SoundSource { Clip = Content.Sound("cars/carousel") });
        var carousel = RoadFigure.Make("cars/carousel", RoadSortingOrders.Scenery, size: 1.2f);
        carousel.Add(new TouchReaction
        {
            _reaction = () =>
            {
                start.PlayAnimation();
                organ.Play();
            },
        });
        return RoadFigure.Behind("Carousel", carousel,
            CarTriggerZone.Between(-Notices, 0), new Animator(_machine), new OnColliderPlayAnimation { isPlayOnce = true }, start,
            organ, new SoundOnTrigger());
    }

    /// <summary>A third of a round after the horse before it.</summary>
    private static ClipItem Rides(string horse, int third) => Lift(horse,
        [.. Enumerable.Range(0, 7).Select(i => (Key)(Round * i / 6, MathF.Sin((i / 6f + third / 3f) * MathF.Tau) * 0.2f))]);
}
