namespace Playhouse.Games.Vehicles;

/// <summary>Moves the pupils of a vehicle: ahead when it is under way, and about when it has nothing to look at.</summary>
internal sealed class PupilAnimator
{
    private const string AcrossParameter = "LookAcross";
    private const string UpParameter = "LookUp";

    /// <summary>The share of the way to the new place that is made in a second.</summary>
    private const float Easing = 7;

    private static readonly NameId _across = AcrossParameter;
    private static readonly NameId _up = UpParameter;

    /// <summary>Where the pupils are, from -1 to 1 both ways.</summary>
    private Vector2 _look;
    private Vector2 _glance;
    private float _glanceLeft;

    /// <summary>From 0 to 1.</summary>
    public static Parameter[] Parameters => [Parameter.Float(AcrossParameter, 0.5f), Parameter.Float(UpParameter, 0.5f)];

    /// <param name="reach">How far the pupils go from the middle of the eyes.</param>
    public static MachineLayer[] Layers(float reach) =>
    [
        Following(AcrossParameter, Clip.Move("pupil*", (0, -reach, 0), (1, reach, 0))),
        // Writes the height alone.
        Following(UpParameter, Clip.Lift("pupil", (0, -reach), (1, reach))),
    ];

    /// <param name="goal">Up to 1 away, or null to look about.</param>
    public void Look(Animator animator, Vector2? goal)
    {
        _look = Calc.Lerp(_look, Calc.ClampLength(goal ?? Glance(), 1), Clock.FrameTime * Easing);
        animator.Set(_across, (_look.X + 1) / 2);
        animator.Set(_up, (_look.Y + 1) / 2);
    }

    private Vector2 Glance()
    {
        _glanceLeft -= Clock.FrameTime;
        if (_glanceLeft > 0)
            return _glance;
        _glanceLeft = Chance.Range(1.2f, 3.5f);
        return _glance = Chance.Half() ? Vector2.Zero : (Chance.Range(-1f, 1f), Chance.Range(-0.4f, 0.8f));
    }

    private static MachineLayer Following(string parameter, ClipItem item) =>
        new(parameter, new MachineState(parameter, new Clip(parameter, 1, item)) { TimeParameter = parameter });
}
