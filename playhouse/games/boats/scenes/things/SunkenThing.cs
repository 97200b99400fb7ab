namespace Playhouse.Games.Boats;

/// <summary>Something heavy on top of a dune, as high as one who sails past can see it.</summary>
internal static class SunkenThing
{
    /// <summary>The height of the dune on which it lies.</summary>
    public const float Top = -4.95f;

    private const float DuneSize = 0.55f;
    private const float Radius = 0.65f;

    /// <summary>How far the dune is below the places of floating things.</summary>
    private const float WayDown = SeaScene.WaterLine - Top - Radius;

    /// <summary>A bowl that nobody sees: round things would roll off.</summary>
    private static readonly Vector2[] _bowl =
        [(-1.5f, -0.8f), (1.5f, -0.8f), (1.3f, 0.3f), (1.1f, 0.3f), (0.8f, 0), (-0.8f, 0), (-1.1f, 0.3f), (-1.3f, 0.3f)];

    private static readonly LooseThing[] _things =
        [new("heavy-anchor") { Mass = 2.3f, Depth = WayDown }, new("heavy-chest") { Mass = 2.5f, Depth = WayDown }];

    public static Template[] All { get; } =
        [.. _things.Select(thing => new Template($"Sunken {thing.Drawing}", () => Make(thing)))];

    /// <summary>A dune that holds up things and lets boats pass.</summary>
    public static SceneObject MakeDune()
    {
        var dune = new SceneObject("Dune", new PolygonCollider { Points = _bowl, Friction = 1 }) { Layer = Layers.Floats };
        dune.Transform.LocalPosition = (0, Top);
        var picture = Content.Art(Chance.Pick(Shallow.Sands));
        var sand = dune.Add("Sand", at: (0, SeaScene.Floor - Top),
            new SpriteRenderer { Sprite = picture, FlipX = Chance.Half(), Order = SeaSortingOrders.Shallows }).LitBySky();
        sand.Transform.Scale = Vector3.One * DuneSize;
        return dune;
    }

    private static SceneObject Make(LooseThing thing) =>
        new(thing.Drawing, MakeDune(), thing.Make(), new ObjectView { disableChildren = true, width = -10 });
}
