using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A lantern that dangles from a bent rod, and glows in races.</summary>
internal static class LanternRod
{
    private static readonly Vector2 _middle = (0, -0.6f);

    public static SceneObject Make(string drawing)
    {
        var upgrade = Content.Figure(drawing);
        var hook = upgrade.Get<Figure>()!.Part("hook");
        // It rides along with the car, so that the lantern pulls at it and not at the car.
        hook.Add(new Body { Kind = BodyKind.Kinematic });
        var lantern = hook.Add(Content.Figure("cars/dangling-lantern"));
        lantern.Add(new Body { Mass = 0.01f, GravityFactor = 2, AngularDrag = 2, CenterOfMass = _middle, Inertia = 0.002f });
        lantern.Add(new HingeJoint { Connected = hook.Get<Body>() });
        upgrade.Add(new UpgradeEnabledPhysics());

        var glow = lantern.Add("Glow", at: _middle, new SpriteRenderer
        {
            Sprite = Content.Art("puff"),
            Color = Color.Parse("#ffd96b").WithAlpha(0.5f),
            Order = -1,
        });
        glow.Active = false;
        glow.Transform.Scale = new Vector3(2.4f, 2.4f, 1);
        upgrade.Add(new UpgradesEnabledAnimation { sceneObjects = [glow] });
        upgrade.Add(new Sound { clips = [Content.Sound("cars/lantern-jingle")] });
        upgrade.Add(new UpgradeSound { delay = 8 });
        return upgrade;
    }
}
