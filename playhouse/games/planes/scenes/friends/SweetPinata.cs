/*
 * Builds a cloud with a star hanging from it on a hinge, and wires both to plane and touch. The
 * star swings as a physical body around a hook that stays put, and PinataController has its
 * sounds, animator and bursts. A touch of the star is a plain click, while a plane first gathers
 * strength, then clicks, and also makes the cloud react and rain. The cloud has to be made before
 * the star, whose plane handler uses its reaction.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A paper star that hangs from a cloud full of sweets. Both are happy to give.</summary>
internal static class SweetPinata
{
    private static readonly Vector2 _cloudAt = (0, 2.6f);

    /// <summary>The height of the cloud's underside, from which it rains and where the star is tied.</summary>
    private const float Underside = -0.65f;

    /// <summary>The star's middle, from the upper end of its rope.</summary>
    private static readonly Vector2 _middle = (0, -1.62f);

    private static readonly Flyer _cloud = new("pinata-cloud", "pinata-cloud")
    {
        Flight = new Clip("flies", 4, Stretch(Middle, ToAndFro(4, 2, 1, 1.04f)), Scale("eye-*", Blinks.At(1.2f, 3)))
        {
            Loops = true,
            StaggersStart = true,
        },
        Greets = new Clip("greets", 0.9f, SkyClipBuilder.Squeezes(), SkyClipBuilder.Cheers(0.8f)),
    };

    /// <summary>
    /// Two full turns, 720 degrees, look the same as none, so the star is upright again when it
    /// goes back to hanging.
    /// </summary>
    private static readonly AnimatorMachine _star = AnimatorMachine.Reactions(
        new("hangs", SkyClipBuilder.Rest(3, Turn("tassel-*", ToAndFro(3, 2, -7, 7)), Turn("star", ToAndFro(3, 1, -2, 2)))),
        new("OnHit", new Clip("hit", 0.7f,
            SkyClipBuilder.Squeezes("star"), Turn("tassel-*", ToAndFro(0.7f, 3, 0, 40)))),
        new("SuperHit", new Clip("super-hit", 1.2f,
            Scale("star", (0, 1), (0.08f, 1.35f, 0.75f), (0.22f, 0.85f, 1.25f), (0.4f, 1.12f, 0.92f), (0.6f, 1)),
            Turn("star", (0, 0), (1, 720), (1.2f, 720)), Turn("tassel-*", ToAndFro(1.2f, 6, -30, 50)))));

    public static Encounter Friend => new("meet-pinata", Make);

    private static SceneObject Make()
    {
        var place = new SceneObject("Pinata", new SortingGroup { Order = SkyThing.Behind }, new SoundSource());
        // 26 a second for 0.9 seconds: about 23 sweets in one shower.
        var rain = Sweets(rate: 26, seconds: 0.9f);
        var cloud = place.Add(_cloud.MakeFigure(), at: _cloudAt);
        cloud.WatchPilot();
        cloud.Steers();
        cloud.Add("Rain", at: (0, Underside), rain);
        cloud.Add(new PlayParticleOnCloudTouchPoint { _cloudDropsParticle = rain });

        // Tied at 2.6 - 0.65 = 1.95, which puts the star's middle, 1.62 lower, at 0.33. Kinematic,
        // so the star's weight doesn't pull the hook down.
        var hook = place.Add("Hook", at: _cloudAt + (0, Underside), new Body { Kind = BodyKind.Kinematic });
        // Its origin is the upper end of the rope, where the hinge turns. Center of mass and
        // collider are shifted down to the star's middle, or it would neither swing like a
        // pendulum nor be hit where it is drawn.
        var star = place.Add("Star", at: _cloudAt + (0, Underside),
            new Body { Mass = 1, Inertia = 0.9f, AngularDrag = 0.9f, Drag = 0.25f, GravityFactor = 1.7f, CenterOfMass = _middle },
            new HingeJoint { Connected = hook.Get<Body>() },
            new CircleCollider { Radius = 1.5f, Offset = _middle, IsTrigger = true });
        star.Steers();
        star.Add(Content.Figure("sky-pinata")).Add(new Animator(_star));
        var controller = star.Add(new PinataController
        {
            _sound = star.Add(new PlanesSound
            {
                clip = Content.Sound("pinata-super"),
                _clips = [.. ((string[])["pinata-hit-a", "pinata-hit-b", "pinata-hit-c"]).Select(Content.Sound)],
            }),
            _animator = star.GetBelow<Animator>()!,
            _squareParticle = Add(star, "Paper", Paper()),
            _hitParticle = Add(star, "Some sweets", Sweets(burst: 5)),
            _superHitParticle = Add(star, "Many sweets", Sweets(burst: 34)),
        });
        star.Add(new TouchGesture { Touched = new SceneEvent(controller.PinataClick) });
        star.Add(new HeroObjectAnimation { _animation = HeroObjectAnimation.Animations.Laugh });
        // GatherStrength comes before PinataClick, so that the click already finds the strength.
        star.Add(new OnPlaneDetected
        {
            _onPlaneEnter = new SceneEvent(controller.GatherStrength, controller.PinataClick, cloud.Get<TouchReaction>()!.React, rain.Play),
        });
        return place;
    }

    /// <summary>
    /// Puts the burst at the star's middle rather than at the end of the rope, and gives back the
    /// emitter for the controller's fields.
    /// </summary>
    private static ParticleEmitter Add(SceneObject star, string name, ParticleEmitter burst) =>
        star.Add(name, at: _middle, burst).Get<ParticleEmitter>()!;

    /// <summary>
    /// A burst flies out at speed 2 to 8; without one, sweets leave at 0.5 at most and just drop,
    /// as rain does. Give a burst or a rate: both are zero by default, and then nothing comes.
    /// </summary>
    private static ParticleEmitter Sweets(int burst = 0, float rate = 0, float seconds = 0.1f) => new()
    {
        Sprites = [Content.Art("pinata-sweet")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new RoundShape { Size = (1.6f, 0.5f) },
        Burst = burst,
        Rate = rate,
        Duration = seconds,
        Life = (1, 1.7f),
        Speed = burst > 0 ? (2, 8) : (0, 0.5f),
        Force = (0, -11),
        Size = (0.9f, 1.7f),
        Turn = (0, 360),
        Spin = (-250, 250),
        StartColor = (Color.White, Color.Parse("#ffe9a8")),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.85f, 1), (1, 0)] },
    };

    private static ParticleEmitter Paper() => new()
    {
        Sprites = [Content.Art("pinata-square")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new RoundShape { Size = (2, 2) },
        Burst = 26,
        Duration = 0.1f,
        Life = (1.2f, 2.2f),
        Speed = (2, 6),
        Force = (0, -4),
        Size = (0.7f, 1.5f),
        Turn = (0, 360),
        Spin = (-400, 400),
        StartColor = Bursts.RandomPartyColors,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.8f, 1), (1, 0)] },
    };
}
