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

    /// <summary>What its parts do. Without them it is a single picture.</summary>
    public AnimatorMachine? StateMachine { get; init; }

    /// <summary>How far below the water line it floats, with its middle.</summary>
    private const float Draught = 0.1f;

    /// <summary>The least that a small finger hits.</summary>
    private const float MinRadius = 0.6f;

    // The wave around a thing that is touched.
    private const float WaveWidth = 1.4f;
    private const float WaveSpeed = 2.2f;

    public Template AsTemplate() => new(Drawing, Make);

    public SceneObject Make()
    {
        var (thing, width, bottom) = Draw();
        var radius = MathF.Max(MinRadius, width / 2);
        var drag = new ObjectDrag { _isEatable = IsEatable, _isDropingWithBoatChase = true };
        Component[] components =
        [
            // It stands where its drawing ends, and slides off what is round too.
            new CircleCollider { Radius = radius, Offset = (0, bottom + radius), Friction = 0.05f },
            new Body { Mass = Mass, AngularDrag = 2, Drag = 0.3f },
            drag, new UprightStabilizer(), new CornerTouchFilter(),
            new CollectibleObjectPosition { _spawnY_Offset = Depth },
            new ObjectView
            {
                disableRenderer = true,
                disableCollider2D = true,
                disableRigidbody2D = true,
                disableAnimator = true,
                width = -10,
            },
        ];
        foreach (var component in components)
            thing.Add(component);
        (thing.Tag, thing.Layer) = (ConstantsBoat.objectsDownTag, Layers.LooseThings);
        drag._onDrag.Add(() => AnswerTouch(thing));
        drag._onClick.Add(static () => Content.Sound("thing-toss").PlayOnce());
        thing.Transform.LocalPosition = (0, SeaScene.WaterLine - Draught, LooseThings.Depth);
        return thing;
    }

    private (SceneObject Thing, float Width, float Bottom) Draw()
    {
        if (StateMachine == null)
        {
            var sprite = Content.Art(Drawing);
            return (new SceneObject(Drawing, new SpriteRenderer { Sprite = sprite, Order = ObjectDrag.FreeOrder }),
                sprite.Shape.Width, sprite.Shape.Min.Y);
        }
        var figure = Content.Figure(Drawing);
        figure.Add(new SortingGroup { Order = ObjectDrag.FreeOrder });
        figure.Add(new Animator(StateMachine));
        var (width, height) = figure.Get<Figure>()!.Data!.Size / Screen.PixelsPerUnit;
        return (figure, width, -height / 2);
    }

    private static void AnswerTouch(SceneObject thing)
    {
        Content.Sound("pick-up").PlayOnce();
        BoatFloat.instance?.water.Wave(thing.Transform.Position, WaveWidth, WaveSpeed);
    }
}
