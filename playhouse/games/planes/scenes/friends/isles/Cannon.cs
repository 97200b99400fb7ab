/*
 * Sets up a frog's cannon on an isle that shoots a cloud of soap bubbles. Two paths lead to a
 * shot, the meeting place's callback and a touch on the cannon, and both end in the local function
 * Fire, which starts the animation and the bubbles together. The bubbles come from the figure's
 * muzzle part, where a BubbleCanon shares the emitter with Fire and holds a second one for drops.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A frog's cannon, which fills the sky with soap bubbles. They burst under fingers, and on the plane.</summary>
internal static class Cannon
{
    private const float Ground = -3;
    /// <summary>
    /// Serves as the name of the state in Ways and as the value Fire sets on the animator, so the
    /// two can't drift apart.
    /// </summary>
    private const string Fires = "fires";

    /// <summary>
    /// The flight loops, while a shot plays for 1.6 seconds. The shot's tracks for barrel, arm and
    /// wheel are back at their resting values by 1.5 seconds, so the return to the flight shows no
    /// jump.
    /// </summary>
    private static readonly Flyer _cannon = new("bubble-cannon", "bubble-cannon-pop")
    {
        Flight = new Clip("flies", 4,
            Turn("barrel", ToAndFro(4, 2, -4, 14)), Turn("wheel", ToAndFro(4, 2, 0, 12)), Stretch("frog", ToAndFro(4, 4, 1, 1.03f)),
            Scale("eye-*", Gameplay.Blinks.At(1.1f, 2.9f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 0.8f, Stretch("frog", (0, 1), (0.1f, 0.8f), (0.3f, 1.15f), (0.5f, 1)), SkyClipBuilder.Cheers(0.7f)),
        Ways =
        [
            new(Fires, new Clip(Fires, 1.6f,
                Turn("barrel", (0, 0), (0.12f, 24), (0.3f, 16), (0.5f, 30), (0.8f, 18), (1.1f, 28), (1.5f, 0)),
                Scale("barrel", (0, 1), (0.1f, 0.8f, 1.2f), (0.22f, 1.15f, 0.95f), (0.4f, 0.86f, 1.12f), (0.55f, 1.1f, 0.97f), (0.8f, 1)),
                Turn("arm", ToAndFro(1.4f, 3, 0, -14)), Move("barrel", (0, 0), (0.1f, -0.14f, 0), (0.5f, 0)),
                Turn("wheel", (0, 0), (0.15f, 40), (0.9f, 0)), SkyClipBuilder.Cheers(1.5f)))
            {
                // Leads back to the looping flight by the name of its clip; renaming that clip
                // means changing this too.
                Transitions = [new("flies")],
            },
        ],
    };

    public static Encounter Friend => new("meet-cannon", Make);

    private static SceneObject Make()
    {
        var cannon = _cannon.MakeFigure();
        cannon.WatchPilot(reach: 0.04f);
        var muzzle = cannon.Get<Figure>()!.Part("muzzle");
        // Kept in a local because three users need the very same emitter: the object in the
        // muzzle, the BubbleCanon and Fire.
        var bubbles = Bubbles();
        // The angle at the end applies to the added "Bubbles" object alone. The drops hang beside
        // it under the muzzle and are not turned with it.
        muzzle.Add("Bubbles", bubbles, new BubbleCanon
        {
            bubblesParticleSystem = bubbles,
            _drops = muzzle.Add("Drops", Drops()).Get<ParticleEmitter>()!,
            bubblePopOffset = 75,
            _bubbleBurst = [.. ((string[])["soap-pop-a", "soap-pop-b", "soap-pop-c"]).Select(Content.Sound)],
            _maxDistanceOfAudibility = 16,
            _volume = 0.5f,
        }).Transform.Angle = -72;
        var animator = cannon.Get<Animator>()!;
        // Adds to the reaction MakeFigure has already put there instead of replacing it. Fire
        // captures animator and bubbles, so both must be set before this line.
        cannon.Get<Gameplay.TouchReaction>()!._reaction += Fire;
        // Only this path plays the pop here, since Fire itself makes no sound.
        var place = MeetingPlace.Make("Cannon's place", () =>
        {
            Content.Sound("planes/bubble-cannon-pop").PlayOnce();
            Fire();
        }, HeroAnimationType.Laugh);
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(cannon, at: (-0.9f, Ground));
        return place;

        // The emitter is stopped before it plays, so a second shot within its 1.2-second run
        // begins with a new burst instead of carrying on with the old run.
        void Fire()
        {
            animator.Set(Fires);
            bubbles.Stop();
            bubbles.Play();
        }
    }

    /// <summary>
    /// One shot gives 14 bubbles at once and about 19 more (16 a second for 1.2 seconds), some 33
    /// in all, so MaxCount leaves room for two shots in the air. HitLayers is a bit mask, hence the
    /// shift: with this one bit set, bubbles collide with the planes' layer and no other.
    /// </summary>
    private static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("soap-bubble")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new ConeShape { Opening = 70, Width = 0.5f },
        HitLayers = 1 << Layers.Planes,
        Burst = 14,
        Rate = 16,
        Duration = 1.2f,
        MaxCount = 70,
        Life = (1.8f, 3.6f),
        Speed = (2.5f, 7),
        Velocity = ((-0.4f, 0.4f), 0),
        Force = (0, (-0.4f, 0.5f)),
        Size = (0.5f, 1.5f),
        Turn = (-30, 30),
        SizeOverLife = Curve.Through((0, 0.2f), (0.15f, 1), (1, 1.1f)),
    };

    /// <summary>
    /// With a rate of 0 and no burst, it gives off nothing by itself. Drops appear only when code
    /// that holds the emitter, as BubbleCanon does in _drops, asks for them.
    /// </summary>
    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("soap-drop")],
        PlayOnEnable = false,
        Order = SkyThing.Before,
        Shape = new RoundShape { Size = (0.7f, 0.7f), IsHollow = true },
        Rate = 0,
        Life = (0.25f, 0.5f),
        Speed = (1.5f, 3.5f),
        Force = (0, -5),
        Size = (0.7f, 1.5f),
        SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
    };
}
