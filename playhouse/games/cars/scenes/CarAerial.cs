namespace Playhouse.Games.Cars;

/// <summary>A star on a rod, which sways in races as the car pulls away, brakes and bumps.</summary>
internal static class CarAerial
{
    private const float Height = 2.2f;

    /// <param name="foot">From the car's middle.</param>
    public static void AddTo(SceneObject car, Vector2 foot)
    {
        var body = car.Get<Body>();
        var aerial = car.Add("Aerial", at: foot,
            new SpriteRenderer { Sprite = Content.Art("cars/aerial"), Order = -3 }, new Body { Mass = 0.2f });
        aerial.Transform.Angle = 8;
        aerial.Add(new CenterOfMass { centerOfMass = aerial.Add("Star", at: (0, Height)).Transform });
        aerial.Add(new HingeJoint { Connected = body, ConnectedAnchor = foot });
        // Held from the side, it comes upright again whichever way it was thrown.
        aerial.Add(new SpringJoint
        {
            Connected = body,
            Anchor = (0, Height),
            ConnectedAnchor = foot + (3, 0),
            Frequency = 3.5f,
            Damping = 0.2f,
        });
        aerial.Add(new Rigidbody2dChangeSimulated());
    }
}
