using Stage;

namespace Director.Trials.Driving;

/// <summary>The raccoon's boat, which a finger pulls through water and air.</summary>
internal static class Sailboat
{
    public static SceneObject Make(float scale = 1)
    {
        var boat = Content.Figure("transition/boat", scale);
        boat.Get<Figure>()!.Part("paint").Add(new PolygonCollider());
        // Fingers can take it by its sail and its captain too.
        boat.Get<Figure>()!.Part("sail").Add(new PolygonCollider { IsTrigger = true });
        boat.Add(new Body { Mass = 1.5f * scale * scale, CenterOfMass = (0, -2.6f * scale), AngularDrag = 3 });
        boat.Add(new PulledByFinger());
        boat.Add(new RolloverGuard { _strength = 0.6f, _calm = 0.2f });

        var captain = Content.Figure("raccoon", scale: 0.42f);
        captain.Add(new Animator(AnimatorMachine.Reactions("idle", "happy")));
        captain.Add(new BoxCollider { IsTrigger = true });
        captain.Add(new JumpCheer { _car = boat.Get<Body>()!, _voice = Content.Sound("meadow/giggle") });
        boat.Get<Figure>()!.Put("seat", captain);
        return boat;
    }
}
