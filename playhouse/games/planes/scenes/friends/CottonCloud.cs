/*
 * Builds a big cloud and a little one that can leave it to ride on the plane. The big one moves by
 * the clips of its Flyer, the little one by its own state machine: it sits, holds on and lets go.
 * CandyCloudController holds both animators, and the clip for letting go calls it to end the ride.
 * A touch on the little one makes the big one wave, through the Hit trigger.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cloud of candy floss. Its little one would love to fly along on the plane.</summary>
internal static class CottonCloud
{
    private const string Hit = "Hit";

    /// <summary>
    /// While flying it lifts an arm at 2 seconds and chews from 2.6 to 4.6, as if it ate.
    /// </summary>
    private static readonly Flyer _big = new("cotton-cloud", "cotton-hello", Scale: 0.9f)
    {
        Flight = new Clip("flies", 5,
            Stretch(Middle, ToAndFro(5, 2, 1, 1.04f)),
            Lift(Middle, ToAndFro(5, 1, -0.1f, 0.1f)),
            Turn("arm-right", (0, 0), (2, 0), (2.5f, -30), (3.4f, -30), (3.9f, 0)),
            Show("mouth", (2.6f, "chew"), (4.6f, null)),
            Scale("eye-*", Blinks.At(1.4f, 4.2f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.3f, SkyClipBuilder.Squeezes(),
            Turn("arm-left", ToAndFro(1.2f, 3, 0, 28)),
            Show("mouth", (0, "open"), (1.2f, null))),
        Ways =
        [
            new(Hit, new Clip("waves", 3,
                SkyClipBuilder.Squeezes(), Turn("arm-left", ToAndFro(2.8f, 6, 0, 30)), Turn("arm-right", ToAndFro(2.8f, 6, 0, -24)),
                Show("mouth", (0, "open"), (2.8f, null))))
            {
                // Brings it back to flying; without this it would stay in the wave.
                Transitions = [new("flies")],
            },
        ],
    };

    private static readonly Clip _sits = new("sits", 3,
        Turn("arm-*", ToAndFro(3, 2, -5, 5)), Stretch(Whole, ToAndFro(3, 3, 1, 1.06f)), Scale("eye-*", Blinks.At(1.1f)))
    { Loops = true, StaggersStart = true };

    /// <summary>It sits on the plane, in the wind.</summary>
    private static readonly Clip _holdsOn = new("holds-on", 2,
        Turn(Whole, ToAndFro(2, 3, 6, 18)), Stretch(Whole, ToAndFro(2, 4, 0.98f, 1.1f)),
        Show("mouth", (0, "open"), (1.2f, "tongue")), Scale("eye-*", Blinks.At(1.5f)))
    { Loops = true };

    /// <summary>
    /// The order of times matters: it squashes, springs off from 0.2 seconds on and has faded out
    /// at 1.1. Only then, at 1.15, is it taken off the plane, so the change of parent isn't seen.
    /// The clip must stay longer than that call, which needs the controller that MakeLittle adds.
    /// </summary>
    private static readonly Clip _letsGo = new("lets-go", 1.2f,
        Call(0, static () => Content.Sound("planes/cotton-lets-go").PlayOnce()),
        Stretch(Whole, (0, 1), (0.15f, 0.75f), (0.35f, 1.2f), (0.6f, 1)),
        Move(Middle, (0, 0), (0.2f, 0), (1.1f, -2.4f, 2.2f)),
        Turn("arm-*", ToAndFro(1.1f, 4, -30, 30)),
        Fade(Whole, (0, 1), (0.7f, 1), (1.1f, 0)),
        Call<CandyCloudController>(1.15f, static cloud => cloud.UnParent()));

    /// <summary>
    /// Goes one way only: nothing leads back from lets-go to sits, so each little cloud rides once
    /// through these states.
    /// </summary>
    private static readonly AnimatorMachine _little = new()
    {
        Parameters = [Parameter.Bool("isParented"), Parameter.Trigger(Hit), Parameter.Bool("AutoDisconnect")],
        States =
        [
            new("sits", _sits) { Transitions = [new("holds-on", "isParented")] },
            new("holds-on", _holdsOn) { Transitions = [new("lets-go", "AutoDisconnect")] },
            new("lets-go", _letsGo),
        ],
    };

    public static Encounter Friend => new("meet-cotton", Make);

    private static SceneObject Make()
    {
        var big = _big.MakeFigure();
        big.WatchPilot();
        var place = new SceneObject("Cotton clouds", new SortingGroup { Order = SkyThing.Behind });
        place.Add(big, at: (0, 1.2f));
        place.Add(MakeLittle(big.Get<Animator>()!), at: (-0.2f, -0.7f));
        return place;
    }

    private static SceneObject MakeLittle(Animator big)
    {
        var little = Content.Figure("cotton-puff");
        little.WatchPilot(reach: 0.04f);
        // The scale is divided by the plane's, which multiplies it again once the cloud is its
        // child. With a plane at 0.5, for example, it would be 1.44 and still look like 0.72.
        var controller = new CandyCloudController
        {
            miniCloudAnimator = little.Add(new Animator(_little)),
            miniCloudParticleSystem = little.Add("Fluff", Fluff()).Get<ParticleEmitter>()!,
            parentCloudAnimator = big,
            _seat = (-1.05f, 0.5f),
            _scale = 0.72f / PlaneBuilder.Scale,
        };
        controller._parented.Add(static () =>
        {
            Content.Sound("planes/cotton-clings").PlayOnce();
            PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
        });
        // Above the big cloud, but inside the group of the place, so that both stay behind the
        // plane together.
        little.Add(new SortingGroup { Order = 1 });
        little.Add(new CircleCollider { Radius = 1.5f, Offset = (0, 0.4f), IsTrigger = true });
        // The little one shares the big one's sound at a higher pitch, and the answer to the touch
        // is the big one's wave.
        little.Add(new TouchReaction { _sound = Content.Sound("cotton-hello"), _pitch = 1.4f, _reaction = () => big.Set(Hit) });
        little.Add(new CornerTouchFilter());
        little.Add(new Passenger());
        little.Add(controller);
        return little;
    }

    /// <summary>
    /// Particles live in the world and not on the cloud, so they stay behind as a trail when it
    /// rides. Order -1 puts them behind the little cloud within its own group.
    /// </summary>
    private static ParticleEmitter Fluff() => new()
    {
        Sprites = [Content.Art("floss-fluff")],
        Order = -1,
        InWorld = true,
        Rate = 7,
        Speed = (0.2f, 0.6f),
        Life = (0.8f, 1.4f),
        Size = (0.4f, 0.9f),
        Spin = (-60, 60),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.6f, 0.7f), (1, 0)] },
    };
}
