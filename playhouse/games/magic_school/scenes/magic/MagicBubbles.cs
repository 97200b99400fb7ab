/*
 * Builds twelve soap bubbles that float up and pop under a finger. Make goes through the table of
 * places and sizes and has Bubble join a picture, a collider, an emitter of drops and an animator,
 * which it hands to a MenuTouchableBubble. A touch on the picture calls OnTapAction, and the burst
 * is heard through _tapped. One static state machine serves all the bubbles, and its clips find
 * their part by the name "bubble".
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Soap bubbles of all sizes. Small ones rise between them.</summary>
internal static class MagicBubbles
{
    /// <summary>The height at which they burst by themselves, all of them still seen.</summary>
    private const float Top = 4.8f;

    /// <summary>Some are blown within the picture, the others come from below.</summary>
    private static readonly (Vector2 Place, float Size)[] _bubbles =
    [
        ((-9.3f, -2.4f), 0.9f), ((-7.3f, 0.8f), 1.25f), ((-6.4f, -7.4f), 1.05f), ((-4.9f, -4.6f), 0.8f),
        ((-2.9f, -0.6f), 1.05f), ((-0.6f, -7.2f), 1.3f), ((1.4f, 1.4f), 0.75f), ((3.1f, -3.2f), 0.95f),
        ((5.1f, 0), 1.2f), ((7.2f, -6.6f), 1), ((8, -1.6f), 0.8f), ((9.7f, 1), 1.1f),
    ];

    /// <summary>
    /// Blow swells past full size to 1.1 and settles at 1, where Wobble takes over. Wobble ends on
    /// the keys it began with, so its loop has no jump. Pop has no blend, neither in its clip nor
    /// in its transition, so the burst follows the tap at once, and it holds its last, faded frame.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(MenuTouchableObject.Tap)],
        States =
        [
            new("Blow",
                new Clip("blow", 0.7f, Clip.Scale("bubble", (0, 0.05f), (0.45f, 1.1f), (0.6f, 0.96f), (0.7f, 1))) { SkipsBlend = true })
            {
                Transitions = [new("Wobble")],
            },
            new("Wobble", new Clip("wobble", 1.5f,
                Clip.Scale("bubble", (0, 1.05f, 0.95f), (0.75f, 0.95f, 1.05f), (1.5f, 1.05f, 0.95f)),
                Clip.Turn("bubble", (0, -8), (0.75f, 8), (1.5f, -8))) { Loops = true, StaggersStart = true }),
            new("Pop", new Clip("pop", 0.14f, Clip.Scale("bubble", (0, 1.12f), (0.14f, 1.35f)), Clip.Fade("bubble", (0, 0.8f), (0.13f, 0)))
            { StaysAtEnd = true, SkipsBlend = true }),
            MagicFigures.Goes("bubble"),
        ],
        FromAny = [new("Pop", MenuTouchableObject.Tap) { Blend = 0 }],
    };

    public static SceneObject Make()
    {
        var bubbles = new SceneObject("Bubbles", new SortingGroup { Order = MagicFigures.InAir });
        foreach (var (place, size) in _bubbles)
            bubbles.Add(Bubble(size, way: Top - place.Y), at: place);
        return bubbles;
    }

    /// <summary>
    /// The way is what is left up to Top, and the time to rise is scaled by it, so low and high
    /// bubbles keep the same pace. From -2.4 the way is 7.2 and takes 3.6 to 5.4; from -7.4 it is
    /// 12.2 and takes 6.1 to 9.15.
    /// </summary>
    private static SceneObject Bubble(float size, float way)
    {
        var picture = new SceneObject("bubble", new SpriteRenderer { Sprite = Content.Art("magic_school/soap-bubble") });
        picture.Transform.Scale = (size, size, 1);
        var thing = new SceneObject("Bubble", picture);
        // The drops hang from the unscaled parent and not from the scaled picture, so the size has
        // to be passed in to make their ring fit.
        var drops = thing.Add("Drops", Drops(size)).Get<ParticleEmitter>()!;
        var bubble = thing.Add(new MenuTouchableBubble
        {
            _collider = picture.Add(new CircleCollider { Radius = 1.05f }),
            _sortingGroup = thing.Add(new SortingGroup()),
            _animator = thing.Add(new Animator(_machine)),
            _particles = [drops],
            _minMaxDistanceX = (-1.1f, 1.1f),
            _minMaxAnimationDurationX = (1.4f, 2.6f),
            _minMaxAnimationDurationY = new Vector2(0.5f, 0.75f) * way,
            _distanceY = way,
            _respawnDelay = 1,
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        bubble._tapped.Add(() => MagicSounds.Play(MagicSounds.BubbleBurst));
        picture.Answers(bubble.OnTapAction);
        return thing;
    }

    /// <summary>
    /// A single burst from a hollow ring: for a bubble of size 1.3 the ring is 2.47 wide. With no
    /// rate set and no loop, one call to play gives 14 drops, which shrink to a fifth as they fall.
    /// </summary>
    private static ParticleEmitter Drops(float size) => new()
    {
        Sprites = [Content.Art("magic_school/soap-bubble")],
        Loops = false,
        Duration = 0.1f,
        Burst = 14,
        Shape = new RoundShape { Size = (1.9f * size, 1.9f * size), IsHollow = true },
        Life = (0.35f, 0.7f),
        Speed = (0.8f, 2.4f),
        Size = (0.08f, 0.2f),
        Force = (0, -3),
        SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
    };
}
