namespace Playhouse.Games.Boats;

/// <summary>Something that floats in the sea and may come on board.</summary>
/// <param name="Drawing">Also its name.</param>
internal sealed record LooseThing(string Drawing)
{
    /// <summary>So light that a push of a single step throws it.</summary>
    public float Mass { get; init; } = 0.2f;

    public bool IsEatable { get; init; }

    /// <summary>How far below the water line it floats, with its middle.</summary>
    private const float Draught = 0.1f;

    public Template AsTemplate() => new(Drawing, Make);

    private SceneObject Make()
    {
        var sprite = Content.Art(Drawing);
        var thing = new SceneObject(Drawing,
            new SpriteRenderer { Sprite = sprite, Order = ObjectDrag.FreeOrder },
            new CircleCollider { Radius = sprite.Shape.Width / 2 },
            new Body { Mass = Mass, AngularDrag = 2, Drag = 0.3f },
            new ObjectDrag { _isEatable = IsEatable, _isDropingWithBoatChase = true },
            new CollectibleObjectPosition(),
            new ObjectView { disableRenderer = true, disableCollider2D = true, disableRigidbody2D = true, width = -10 })
        {
            Tag = ConstantsBoat.objectsDownTag,
            Layer = Layers.LooseThings,
        };
        thing.Transform.LocalPosition = (0, SeaScene.WaterLine - Draught, LooseThings.Depth);
        return thing;
    }
}
