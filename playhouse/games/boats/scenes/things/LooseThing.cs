using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that floats in the sea and may come on board.</summary>
/// <param name="Drawing">Also its name.</param>
internal sealed record LooseThing(string Drawing)
{
    /// <summary>So light that a push of a single step throws it.</summary>
    public float Mass { get; init; } = 0.2f;

    public bool IsEatable { get; init; }

    /// <summary>How much deeper than others it begins, if it is too heavy to float.</summary>
    public float Depth { get; init; }

    /// <summary>How far below the water line it floats, with its middle.</summary>
    private const float Draught = 0.1f;

    /// <summary>The least that a small finger hits.</summary>
    private const float LeastRadius = 0.6f;

    // Of the wave around a thing that is touched.
    private const float WaveWidth = 1.4f;
    private const float WaveSpeed = 2.2f;

    public Template AsTemplate() => new(Drawing, Make);

    public SceneObject Make()
    {
        var sprite = Content.Art(Drawing);
        var radius = MathF.Max(LeastRadius, sprite.Shape.Width / 2);
        var drag = new ObjectDrag { _isEatable = IsEatable, _isDropingWithBoatChase = true };
        var thing = new SceneObject(Drawing,
            new SpriteRenderer { Sprite = sprite, Order = ObjectDrag.FreeOrder },
            // It stands where its drawing ends, and slides off what is round too.
            new CircleCollider { Radius = radius, Offset = (0, sprite.Shape.Min.Y + radius), Friction = 0.05f },
            new Body { Mass = Mass, AngularDrag = 2, Drag = 0.3f },
            drag, new StandsUpright(), new YieldsCorner(),
            new CollectibleObjectPosition { _spawnY_Offset = Depth },
            new ObjectView { disableRenderer = true, disableCollider2D = true, disableRigidbody2D = true, width = -10 })
        {
            Tag = ConstantsBoat.objectsDownTag,
            Layer = Layers.LooseThings,
        };
        drag._onDrag.Add(() => AnswerTouch(thing));
        drag._onClick.Add(static () => Content.Sound("thing-toss").PlayOnce());
        thing.Transform.LocalPosition = (0, SeaScene.WaterLine - Draught, LooseThings.Depth);
        return thing;
    }

    private static void AnswerTouch(SceneObject thing)
    {
        Content.Sound("pick-up").PlayOnce();
        BoatFloat.instance?.water.Wave(thing.Transform.Position, WaveWidth, WaveSpeed);
    }
}
