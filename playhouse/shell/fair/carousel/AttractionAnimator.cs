namespace Playhouse.Shell;

/// <summary>
/// Sits beside a ride's trigger, and lets its parts start one after the other while the ride is in the middle of the fair: there a
/// collider is tagged <see cref="FocusTag"/>.
/// </summary>
public sealed class AttractionAnimator : Component, ITriggerStay, ITriggerExit
{
    public const string FocusTag = "Player";

    /// <summary>The animator with this delay never starts.</summary>
    public const float Never = -1;

    /// <summary>Seconds that the next ride has to stay before it starts.</summary>
    private const float Pause = 0.5f;

    /// <summary>Longer than any stay.</summary>
    private const float Started = 10000;

    private static readonly PerRun<SceneEvent> _onAttractionEnter = new(static () => new());
    private static readonly PerRun<SceneEvent> _onAttractionExit = new(static () => new());

    internal Animator?[] animations = [];

    /// <summary>For each animator, the seconds from the start of the one before.</summary>
    internal float[] animationTime = [];

    /// <summary>Seconds of the whole ride.</summary>
    internal float animationDuration;
    internal Attraction attraction = null!;

    /// <summary>The parts begin to move.</summary>
    internal SceneEvent _started = new();
    internal SceneEvent _stopped = new();

    private bool grow;
    private float _stayTime;
    private Coroutine? _ride;

    /// <summary>A ride is in the middle; comes with every physics step.</summary>
    public static IEventSource<Action> OnAttractionEnter => _onAttractionEnter.Value;

    public static IEventSource<Action> OnAttractionExit => _onAttractionExit.Value;

    public void OnTriggerStay(Collider other)
    {
        if (other.SceneObject.Tag != FocusTag)
            return;
        _onAttractionEnter.Value.Raise();
        grow = true;
        MainMenuController.waitTime = animationDuration;
        if (!attraction.isInFocus)
            attraction.OnFocus();
        if (_stayTime < 0)
        {
            StartAnimations();
            _stayTime = Started;
        }
        else
        {
            _stayTime -= Clock.FrameTime;
        }
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.SceneObject.Tag != FocusTag)
            return;
        _onAttractionExit.Value.Raise();
        grow = false;
        _stayTime = Pause;
        if (attraction.isInFocus)
            attraction.OnUnFocus();
        StopAnimations();
    }

    public void StartAnimations()
    {
        _ride?.Stop();
        _ride = StartCoroutine(Ride());
        _started.Raise();
    }

    /// <summary>All parts stand as they did before the ride.</summary>
    public void StopAnimations()
    {
        _ride?.Stop();
        _ride = null;
        foreach (var part in animations)
            part?.SwitchOff();
        _stopped.Raise();
    }

    private IEnumerator<Wait> Ride()
    {
        for (var i = 0; i < animations.Length; i++)
        {
            yield return Wait.Seconds(animationTime[i]);
            if (grow && animationTime[i] != Never)
                animations[i]?.Enabled = true;
        }
    }
}
