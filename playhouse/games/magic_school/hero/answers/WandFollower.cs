/*
 * Steers the arm and both pupils through constraints whose targets this component moves. AddTo
 * builds an inactive object with the targets and ties; activating it enables the ties at weight 0,
 * and deactivating it releases them. In between, OnFrame raises the shared weight while a finger
 * is down, lowers it otherwise, and turns the targets towards the finger.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>While its object is switched on, the raccoon's wand and eyes follow the finger that draws.</summary>
internal sealed class WandFollower : Component
{
    /// <summary>Seconds in which the raccoon turns to a finger, and away.</summary>
    private const float Heeds = 0.25f;
    private const float Swings = 0.08f;

    /// <summary>The angle between the arm, as it is drawn, and straight down.</summary>
    private const float ArmAngle = 26;

    /// <summary>How far a pupil goes from the middle of its eye.</summary>
    private const float Reach = 0.09f;

    private Constraint _arm = null!;
    private Constraint[] _pupils = [];
    private float _angle;

    public static void AddTo(Figure raccoon, string name, string arm)
    {
        var follower = new WandFollower();
        // Inactive from the start, because OnEnable needs the ties that are made only below.
        var target = raccoon.SceneObject.Add(new SceneObject(name, follower) { Active = false });
        follower._arm = Tie(raccoon.Part(arm), target.Add("wand-pointer"));
        // The arm is only turned and the pupils are only moved, so the arm stays at its shoulder
        // and the pupils keep their rotation.
        follower._arm.Moves = false;
        follower._pupils = [.. ((string[])["left", "right"]).Select(Eye)];

        Constraint Eye(string side)
        {
            var pupil = Tie(raccoon.Part($"pupil-{side}"), raccoon.Part($"eye-{side}").Add($"wand-look-{side}"));
            pupil.Turns = false;
            return pupil;
        }
    }

    protected override void OnEnable()
    {
        // Starting from the arm's present angle, the first swing does not jump.
        _angle = _arm.Transform.Angle;
        Switch(true);
    }

    protected override void OnDisable() => Switch(false);

    protected override void OnFrame()
    {
        // The arm's weight serves as the state for all ties. A frame of 0.05 seconds changes it by
        // 0.05 / 0.25 = 0.2, so the full turn takes five such frames.
        var weight = Calc.MoveTowards(_arm.Weight, Touches.IsDown ? 1 : 0, Clock.FrameTime / Heeds);
        _arm.Weight = weight;
        foreach (var pupil in _pupils)
            pupil.Weight = weight;
        // With no finger down the targets stay where they were, while the falling weight eases the
        // arm and pupils back.
        if (!Touches.IsDown)
            return;

        var finger = Camera.Main!.ToWorld(Touches.Position);
        var way = finger - _arm.Transform.Position;
        // The drawn arm's own slant is taken off: for a finger straight below the shoulder the aim
        // is 0 - 26 = -26 degrees. A frame of 0.02 seconds covers a quarter of what is left.
        _angle = Calc.LerpAngle(_angle, Calc.SignedAngle((0, -1), (way.X, way.Y)) - ArmAngle, Clock.FrameTime / Swings);
        Target(_arm).Rotation = Quaternion.AboutZ(_angle);
        foreach (var pupil in _pupils)
        {
            // The target hangs on the eye too, so the pupil must be the eye's direct child for
            // both to share one local space.
            var eye = pupil.Transform.Parent!;
            var look = eye.ToLocal(finger);
            // Up to a distance of 1 the pupil moves in proportion, 0.045 at 0.5; beyond that it
            // stops at 0.09. The lower limit of 1 also prevents a division by zero.
            Target(pupil).LocalPosition = new Vector3(look.X, look.Y) * (Reach / MathF.Max(1, new Vector2(look.X, look.Y).Length));
        }
    }

    private static Constraint Tie(SceneObject part, SceneObject to) =>
        part.Add(new Constraint(to.Transform) { Weight = 0, Enabled = false });

    private static Transform Target(Constraint tie) => tie.Sources[0].Target!;

    /// <summary>
    /// Weight goes back to 0 both ways, so each activation begins without any pull.
    /// </summary>
    private void Switch(bool on)
    {
        foreach (var tie in (Constraint[])[_arm, .. _pupils])
            (tie.Weight, tie.Enabled) = (0, on);
    }
}
