using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Boats;

// It is led along a way: out of its port, and to its berth.
public sealed partial class BoatDrag
{
    private const float RunSeconds = 1.5f;
    private const float SettleSeconds = 0.5f;
    private const float ArrivalDistance = 0.1f;
    private const float JointReleaseSeconds = 0.2f;

    private static readonly Curve _evenly = Curve.Line((0, 0), (1, 1));

    /// <summary>Slows down to the end, where the boat comes to rest.</summary>
    private static readonly Curve _softly = new((0, 0), (1, 1));

    private Coroutine? jointMoveRoutine;

    /// <summary>
    /// Whether the child could steer before this move, or before the first of several that cut each other off. Null while none runs.
    /// </summary>
    private bool? _wasTouchable;

    /// <summary>Sails out of the port, and is the child's two seconds later.</summary>
    /// <param name="onComplete">Runs as soon as it has arrived.</param>
    public void Run(float x, float y, Action? onComplete = null)
    {
        UserPreferences.Instance.onMove = true;
        HeroEat.instance?.isActive = false;
        _instance.Value = this;
        isBoatSelected = true;
        JointMove(x, y, RunSeconds, enableDelay: 0, byY: true, jointEnabled: false, _softly);
        boatSounds?.EnableAudio();
        this.Timeout(RunSeconds, () =>
        {
            this.Timeout(SettleSeconds, EndRun);
            onComplete?.Invoke();
        });
        LinkCamera(fade: true);
        drop.SceneObject.Active = true;
        bubbles?.SceneObject.Active = true;
    }

    /// <summary>Leads the boat there by its joint.</summary>
    /// <param name="enableDelay">Seconds from its arrival until the child has it back, if the child had it before.</param>
    /// <param name="byY">Otherwise the height is reached at once.</param>
    /// <param name="jointEnabled">The joint goes on holding it.</param>
    public void JointMove(float x, float y, float duration, float enableDelay, bool byY, bool jointEnabled, Curve? curve = null)
    {
        jointMoveRoutine?.Stop();
        if (SceneObject.ActiveInTree)
            jointMoveRoutine = StartCoroutine(MoveJoint((x, y), duration, enableDelay, byY, jointEnabled, curve ?? _evenly));
    }

    /// <summary>Ends the move that runs, wherever the boat is, and gives it back to the child.</summary>
    public void JointMove()
    {
        jointMoveRoutine?.Stop();
        GiveBack();
        joint.Enabled = false;
    }

    public void ChangeFrequency(float frequency) => joint.Frequency = frequency;

    public void ResetFrequency() => ChangeFrequency(JointFreq);

    private IEnumerator<Wait> MoveJoint(Vector2 goal, float duration, float enableDelay, bool byY, bool jointEnabled, Curve curve)
    {
        _wasTouchable ??= isTouchable;
        isTouchable = false;
        LetGo();
        HoldByJoint();
        IsRotationFrozen = true;
        var start = byY ? joint.Target : joint.Target with { Y = goal.Y };
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed = MathF.Min(elapsed + Clock.FrameTime, duration);
            joint.Target = Calc.Lerp(start, goal, curve.At(elapsed / duration));
            if (MathF.Abs(joint.Target.X - goal.X) < ArrivalDistance)
                break;
            yield return Wait.NextStep;
        }
        yield return Wait.Seconds(enableDelay);
        GiveBack();
        yield return Wait.Seconds(JointReleaseSeconds);
        joint.Enabled = jointEnabled;
    }

    private void GiveBack()
    {
        if (_wasTouchable == true)
            GiveToChild();
        _wasTouchable = null;
    }

    private void GiveToChild()
    {
        isTouchable = true;
        IsRotationFrozen = false;
    }

    private void EndRun()
    {
        UserPreferences.Instance.onMove = false;
        HeroEat.instance?.isActive = true;
        GiveToChild();
    }
}
