namespace Playhouse.Games.Planes;

/// <summary>Something that flees from the plane which hits it, and then goes on as before. It does one thing at a time.</summary>
public abstract class ShyEntity : Component, ITriggerEnter
{
    // Units a second.
    internal float _flyVelocity = 4;
    internal float _flyingAwayVelocity = 10;

    /// <summary>Seconds for which it flees.</summary>
    internal float _flingAwayDuration = 10;
    internal string _playerTag = ConstantsPlanes.player;

    private protected Vector2 _homeLocalPosition;

    private Coroutine? _actionRoutine;

    /// <summary>What it flees from.</summary>
    public Transform? Target
    {
        get => field.Alive();
        set
        {
            if (field == value)
                return;
            field = value;
            OnTargetChanged();
        }
    }

    /// <summary>The place of its home in the world, which may move.</summary>
    private protected Vector2 _homePosition => Transform.Parent?.ToWorld((Vector3)_homeLocalPosition) ?? (Vector3)_homeLocalPosition;

    private protected Vector2 Place => Transform.Position;

    protected override void OnWake() => _homeLocalPosition = Transform.LocalPosition;

    /// <summary>When it comes again, it is at home.</summary>
    protected override void OnDisable()
    {
        Transform.LocalPosition = (Vector3)_homeLocalPosition;
        StopAction();
        Target = null;
    }

    protected override void OnFrame()
    {
        if (!IsActionRun())
            ChooseAction();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == _playerTag && CanBeHit)
            AnswerHit(other.Transform);
    }

    public bool IsActionRun() => _actionRoutine is { IsRunning: true };

    /// <summary>False while it does something else.</summary>
    public bool StartAction(IEnumerator<Wait> routine)
    {
        if (IsActionRun())
            return false;
        _actionRoutine = StartCoroutine(routine);
        return true;
    }

    /// <summary>False when there was nothing to stop.</summary>
    public bool StopAction()
    {
        if (!IsActionRun())
            return false;
        _actionRoutine!.Stop();
        return true;
    }

    public void OnTargetChanged() => StopAction();

    /// <summary>The place to which it flies when nobody disturbs it.</summary>
    public abstract Vector2 GetPosition();

    private protected virtual bool CanBeHit => true;

    private protected abstract void ChooseAction();

    private protected virtual void AnswerHit(Transform plane)
    {
        StopAction();
        Target = plane;
    }

    /// <summary>Until it has forgotten what it flees from.</summary>
    private protected IEnumerator<Wait> Flee()
    {
        for (var share = 0f; share < 1 && Target != null; share += Clock.FrameTime / _flingAwayDuration)
            yield return Wait.NextFrame;
        // Last, since it ends this very action.
        Target = null;
    }
}
