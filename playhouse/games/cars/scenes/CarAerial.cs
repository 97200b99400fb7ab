namespace Playhouse.Games.Cars;

/// <summary>A star on a rod, which sways in races as the car pulls away, brakes and bumps.</summary>
internal static class CarAerial
{
    /// <summary>The name of its upper end, which weighs it down.</summary>
    public const string Top = "Top";

    private const float Height = 2.2f;

    /// <param name="foot">Where it stands, from the car's middle.</param>
    public static void AddTo(SceneObject car, Vector2 foot) =>
        AddSwaying(car, foot, Height, new(Frequency: 3.5f, Damping: 0.2f))
            .Add(new SpriteRenderer { Sprite = Content.Art("cars/aerial"), Order = -3 });

    /// <summary>An unseen rod whose weight is all at its upper end.</summary>
    /// <inheritdoc cref="AddTo"/>
    public static SceneObject AddSwaying(SceneObject car, Vector2 foot, float height, Suspension spring)
    {
        var body = car.Get<Body>()!;
        var aerial = car.Add("Aerial", at: foot, new Body { Mass = 0.2f });
        aerial.Transform.Angle = 8;
        aerial.Add(new CenterOfMass { centerOfMass = aerial.Add(Top, at: (0, height)).Transform });
        aerial.Add(new HingeJoint { Connected = body, ConnectedAnchor = foot });
        // Held from the side, it comes upright again from either side.
        aerial.Add(new SpringJoint
        {
            Connected = body,
            Anchor = (0, height),
            ConnectedAnchor = foot + (3, 0),
            Frequency = spring.Frequency,
            Damping = spring.Damping,
        });
        aerial.Add(new LooseRod { _holder = body });
        aerial.Add(new Rigidbody2dChangeSimulated());
        return aerial;
    }
}
