/*
 * Builds a star that hangs from a rope, bursts with paper when tapped and throws out sweets and
 * toys. Make puts the body, the touch area, the picture, two toy shooters, a sweet shooter and
 * three particle bursts on the star, then gives most of them to a PinataController. A tap goes to
 * the controller, which holds the animator, sounds and bursts for its answer; a super hit also
 * fires the second shooter through an event. The star's origin is the loop, so the parts that
 * belong to its body are shifted to its middle.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The paper star on its rope.</summary>
internal static class Pinata
{
    /// <summary>Its middle, from the loop by which it hangs.</summary>
    private static readonly Vector2 _middle = (0, -1.6f);

    /// <summary>It swings away from a small finger.</summary>
    private const float Reach = 2;

    private static readonly Vector2 _throwsSweets = (26, 50);

    /// <summary>
    /// Two sources make one list: the candies are marked as eatable here, while the foods are
    /// looked up by name among the loose things.
    /// </summary>
    private static readonly Template[] _sweets =
    [
        .. ((string[])["candy", "candy-mint", "candy-violet"]).Select(candy => new LooseThing(candy) { IsEatable = true }.AsTemplate()),
        .. LooseThings.Named("food-strawberry", "food-donut", "food-cupcake"),
    ];

    /// <summary>
    /// Both hits squash the star wide and low first and then let it swing back in shrinking steps;
    /// the super hit starts at 1.28 by 0.74 instead of 1.12 by 0.86. The ribbons get opposite
    /// signs, so they fly apart.
    /// </summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new("Hangs", new Clip("hangs", 4,
            Turn("ribbon-a", ToAndFro(4, 3, -6, 6)), Turn("ribbon-b", ToAndFro(4, 3, 6, -6)))
        { Loops = true }),
        new("OnHit", new Clip("hit", 0.7f,
            Scale(Middle, (0, 1, 1), (0.06f, 1.12f, 0.86f), (0.2f, 0.95f, 1.07f), (0.36f, 1.03f, 0.97f), (0.6f, 1, 1)),
            Turn("ribbon-a", ToAndFro(0.7f, 3, 0, -32)), Turn("ribbon-b", ToAndFro(0.7f, 3, 0, 32)))),
        new("SuperHit", new Clip("super-hit", 1.3f,
            Scale(Middle, (0, 1, 1), (0.07f, 1.28f, 0.74f), (0.24f, 0.86f, 1.18f), (0.44f, 1.1f, 0.92f), (0.7f, 0.96f, 1.04f), (1, 1, 1)),
            Turn("ribbon-a", ToAndFro(1.3f, 6, 0, -50)), Turn("ribbon-b", ToAndFro(1.3f, 6, 0, 50)))));

    /// <summary>Its origin is where the rope is tied.</summary>
    public static SceneObject Make()
    {
        var star = new SceneObject("Pinata");
        var body = star.Add(new Body { Mass = 1, Inertia = 0.9f, AngularDrag = 1.2f, Drag = 0.25f, GravityFactor = 1.7f });
        // With its weight 1.6 below the loop, the star hangs and swings like a pendulum instead of
        // turning around its own origin.
        star.Add(new CenterOfMass { _offset = _middle });
        // The circle's centre is at height -1.4, so it reaches from -3.4 up to 0.6, a little above
        // the loop. As a trigger it takes touches without pushing loose things away.
        star.Add(new CircleCollider { Radius = Reach, Offset = _middle + (0, 0.2f), IsTrigger = true });
        var picture = Content.Figure("pinata");
        picture.Add(new SortingGroup { Order = SeaSortingOrders.Islands + 2 });
        star.Add(picture);
        // Two shooters, half a unit to either side of the middle. The second is tied to the first
        // for its random choice, and the first is the one the controller holds.
        var (one, other) = (MakeShooter(star, -0.5f), MakeShooter(star, 0.5f));
        other._commonRandomWith = one;
        var controller = star.Add(new PinataController
        {
            _sound = star.Add(new Sound
            {
                clip = Content.Sound("pinata-feast"),
                clips = [.. ((string[])["pinata-hit-a", "pinata-hit-b", "pinata-hit-c"]).Select(Content.Sound)],
            }),
            _pinataToy = one,
            _sweets = star.Add("Sweets", at: _middle, new PinataToyShoot { _toyTemplates = _sweets, _force = _throwsSweets })
                .Get<PinataToyShoot>()!,
            _touchForce = 250,
            _animator = picture.Add(new Animator(_machine)),
            _squareParticle = Add(star, "Paper", Paper(26, 1)),
            _hitParticle = Add(star, "Stars", Sparks()),
            _superHitParticle = Add(star, "Much paper", Paper(70, 1.6f)),
        });
        // The second shooter is not known to the controller, so this event is the only thing here
        // that sets it off. A super hit thereby brings an extra toy.
        controller._onSuperHit.Add(other.ShootAToy);
        star.OnTap(_ => controller.PinataClick());
        // The star hangs below the rope object, drawn one step in front of the line, and the rope
        // follows the star's body as its load.
        return new SceneObject("Rope", star,
            new LineRenderer { Width = 0.12f, Color = Color.Parse("#9a6539"), Order = SeaSortingOrders.Islands + 1 },
            new HangingRope { _load = body });
    }

    private static PinataToyShoot MakeShooter(SceneObject star, float x) =>
        star.Add("Toys", at: _middle + (x, 0), new PinataToyShoot { _toyTemplates = LooseThings.Toys }).Get<PinataToyShoot>()!;

    /// <summary>
    /// Returns the emitter itself, not the new child that carries it, for the controller keeps the
    /// emitters.
    /// </summary>
    private static ParticleEmitter Add(SceneObject star, string name, ParticleEmitter burst) =>
        star.Add(name, at: _middle, burst).Get<ParticleEmitter>()!;

    /// <summary>
    /// Strength changes the speed alone: 1 gives 1.5 to 4.5, and 1.6 gives 2.4 to 7.2. The pull
    /// downwards stays the same, so a stronger burst flies wider before it falls.
    /// </summary>
    private static ParticleEmitter Paper(int count, float strength) => new()
    {
        Sprites = [Content.Art("paper-bit")],
        Order = SeaSortingOrders.Water + 2,
        Shape = new RoundShape { Size = (1.6f, 1.6f) },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = count,
        Life = (1.3f, 2.3f),
        Speed = (1.5f * strength, 4.5f * strength),
        Size = (0.9f, 1.8f),
        Turn = (0, 360),
        Spin = (-400, 400),
        Force = (0, -3.8f),
        StartColor = Bursts.RandomPartyColors,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };

    /// <summary>
    /// Short-lived stars that start on the rim of the circle and, without a downward force, fly
    /// straight on.
    /// </summary>
    private static ParticleEmitter Sparks() => new()
    {
        Sprites = [Content.Art("little-star")],
        Order = SeaSortingOrders.Water + 2,
        Shape = new RoundShape { Size = (2, 2), IsHollow = true },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 7,
        Life = (0.4f, 0.7f),
        Speed = (2, 3.5f),
        Size = (0.5f, 0.9f),
        StartColor = Bursts.Gold,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.5f, 1), (1, 0)] },
    };
}
