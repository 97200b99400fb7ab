namespace Playhouse.Games.Boats;

/// <summary>A loose thing that somebody below the water holds until a finger takes it.</summary>
internal static class HeldThing
{
    /// <summary>Small things are felt around them too.</summary>
    private const float MinRadius = 0.6f;

    /// <param name="place">A part of the drawing.</param>
    public static SceneObject Put(string drawing, SceneObject figure, string place)
    {
        var thing = new LooseThing(drawing).AsTemplate().MakeAsleep();
        thing.Name = drawing;
        thing.Get<Body>()!.Kind = BodyKind.Kinematic;
        var touched = thing.Get<CircleCollider>()!;
        (touched.IsTrigger, touched.Radius) = (true, MathF.Max(MinRadius, touched.Radius));
        thing.Get<SpriteRenderer>()!.Order = 0;
        thing.Transform.LocalPosition = (0, 0, LooseThings.Depth);
        // Whoever holds it is drawn smaller, the thing itself is not.
        var hand = new SceneObject("Hand", thing);
        hand.Transform.Scale = Vector3.One / figure.Transform.Scale.X;
        figure.Get<Figure>()!.Part(place).Add(hand);
        return thing;
    }
}
