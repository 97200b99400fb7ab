using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A crater on the ground of the sea, out of which a bubble rises that takes boats up into the sky.</summary>
internal static class BubbleCrater
{
    /// <summary>How far ahead boats fall out of the bubble, at least and at most: the farther, the faster they came.</summary>
    public static readonly Vector2 Landing = (2, 16);

    private const float Size = 0.9f;

    /// <summary>How far its opening is below the water line.</summary>
    private const float Depth = 2.85f;

    /// <summary>How far the sand that it stands on is below its opening.</summary>
    private const float FootDepth = 0.8f;

    /// <summary>The first scale of the bubble's picture. It grows as it rises and catches a boat, until boat and raccoon fit in.</summary>
    private const float BubbleSize = 0.33f;

    /// <summary>How far the middle of boat and raccoon is above the boat's place.</summary>
    private const float BoatMiddle = 1.3f;

    /// <summary>
    /// A boat in it calls the bubble. So wide that the bubble has risen before a boat under way is there, and so high that the boat that
    /// falls out of the bubble hasn't left it, and doesn't call again.
    /// </summary>
    private static readonly Vector2 _callArea = (20, 4 * SeaScene.Ceiling);

    private static readonly Clip _bubbles = new("bubbles", 3,
        Scale("bubbles", ToAndFro(3, 4, 0.92f, 1.1f)),
        Lift("bubbles", ToAndFro(3, 3, 0, 0.05f)))
    { Loops = true };

    private static readonly Clip _burps = new("burps", 1,
        Stretch("crater-front", (0, 1), (0.1f, 0.82f), (0.3f, 1.14f), (0.5f, 0.95f), (0.7f, 1)),
        Stretch("crater-back", (0, 1), (0.1f, 0.82f), (0.3f, 1.14f), (0.5f, 0.95f), (0.7f, 1)),
        Scale("bubbles", (0, 1), (0.25f, 1.6f), (0.7f, 1)));

    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new MachineState(_bubbles.Name, _bubbles), new MachineState(_burps.Name, _burps));

    public static Template AsTemplate() => new("Bubble crater", Make);

    private static SceneObject Make()
    {
        var crater = new SceneObject("Bubble crater", new ObjectView { disableChildren = true, width = -3 });
        crater.Transform.LocalPosition = (0, SeaScene.WaterLine);
        var sand = Content.Art(Shallow.Sands[0]);
        crater.Add("Sand", at: (0, -Depth - FootDepth - sand.Shape.Top),
            new SpriteRenderer { Sprite = sand, Order = SeaSortingOrders.Dunes }).LitBySky();
        var blips = AddBlips(crater);
        AddPicture(crater, blips);
        var bubble = AddBubble(crater);
        crater.Add("Boat near", new BoxCollider { Size = _callArea, IsTrigger = true }, new CraterBubble { _bubble = bubble });
        return crater;
    }

    private static void AddPicture(SceneObject crater, ParticleEmitter blips)
    {
        var picture = crater.Add(Content.Figure("crater", Size), at: (0, -Depth));
        picture.Add(new SortingGroup { Order = SeaSortingOrders.Finds });
        var animator = picture.Add(new Animator(_machine));
        picture.Add(new TouchReaction
        {
            _sound = Content.Sound("bubble-rise"),
            _reaction = () =>
            {
                animator.Set(_burps.Name);
                blips.Emit(8);
            },
        });
    }

    /// <summary>Small bubbles that are heard as they burst.</summary>
    private static ParticleEmitter AddBlips(SceneObject crater)
    {
        var blips = new ParticleEmitter
        {
            Sprites = [Content.Art("bubble-small")],
            Order = SeaSortingOrders.Finds + 1,
            Shape = new BoxShape { Size = (0.9f, 0.1f) },
            Rate = 1.6f,
            Life = (1.6f, 2.4f),
            Size = (0.4f, 0.9f),
            Velocity = ((-0.15f, 0.15f), (0.9f, 1.3f)),
            SizeOverLife = Curve.Line((0, 0.4f), (0.3f, 1)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.95f, 1), (1, 0)] },
        };
        crater.Add("Small bubbles", at: (0, -Depth), blips, new Sound { clip = Content.Sound("bubble-blip") },
            new BoxCollider { Size = (9, 9), IsTrigger = true }, new ParticlesOnCollisionSound());
        return blips;
    }

    private static Bubble AddBubble(SceneObject crater)
    {
        var bubble = new Bubble
        {
            bubbleEnter = Content.Sound("bubble-catch"),
            bubbleExit = Content.Sound("bubble-pop"),
            _particleExplosion = Burst(),
            _followPositionOffset = (0, BoatMiddle, 0),
            _smooth = 1,
        };
        var sprite = Content.Art("capture-bubble");
        bubble._bubble = new SceneObject("Picture",
            new SpriteRenderer { Sprite = sprite, Order = SeaSortingOrders.BeforeBoats },
            new TouchReaction { _sound = Content.Sound("bubble-blip"), _reaction = bubble.Tap });
        bubble._bubble.Transform.Scale = Vector3.One * BubbleSize;
        crater.Add("Bubble", at: (0, -Depth),
            new CircleCollider { Radius = sprite.Shape.Width / 2 * BubbleSize, IsTrigger = true },
            bubble, new HeroWhaleFun(), bubble._bubble);
        crater.Add("Burst", bubble._particleExplosion);
        return bubble;
    }

    private static ParticleEmitter Burst() => new()
    {
        Sprites = [Content.Art("boats/drop"), Content.Art("bubble-small")],
        Order = SeaSortingOrders.BeforeBoats,
        Shape = new RoundShape { Size = (5.6f, 5.6f) },
        PlayOnEnable = false,
        Burst = 40,
        Life = (0.5f, 1),
        Speed = (1, 3.5f),
        Size = (0.4f, 1),
        Force = (0, -6),
        ColorOverLife = new Gradient { Alphas = [(0.6f, 1), (1, 0)] },
    };
}
