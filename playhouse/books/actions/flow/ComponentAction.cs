namespace Playhouse.Books;

/// <summary>Holds a piece of behavior that is used as one: it begins at the entries inside, and completes at an exit there.</summary>
public sealed class ComponentAction : BaseAction
{
    internal bool stopOnComplete;

    /// <summary>
    /// Of those in its scene that are alone, one is under way at a time. Until that is over, none is started, nor while somebody reads the
    /// text. The timer that has led to it ends once more after the text, since something else may be to be done by then.
    /// </summary>
    internal bool isAlone;

    private bool _isUnderWay;

    /// <summary>Has led to it while somebody read the text.</summary>
    private TimerAction? _earlyTimer;

    private bool IsOtherUnderWay =>
        scene.allSceneActions.Exists(static other => other is ComponentAction { isAlone: true, _isUnderWay: true });

    protected override void ReadSettings(Table data)
    {
        stopOnComplete = data.Get("stop_on_complete", false);
        isAlone = data.Get("alone", false);
    }

    public override void Start()
    {
        var isEarly = isAlone && scene.IsBeingRead;
        _earlyTimer = isEarly ? scene.endedTimer : null;
        if (isEarly || (isAlone && IsOtherUnderWay))
            return;
        _isUnderWay = true;
        base.Start();
        foreach (var action in actions)
            if (action is ComponentInAction)
                action.InvokeRelations("Start");
    }

    public override void Stop()
    {
        base.Stop();
        StopBelow(this);
    }

    public override void StopPlaying() => (_isUnderWay, _earlyTimer) = (false, null);

    public override void Update()
    {
        if (_earlyTimer is not { } timer || scene.IsBeingRead)
            return;
        _earlyTimer = null;
        if (!IsOtherUnderWay)
            timer.Complete();
    }

    public override void Complete()
    {
        if (stopOnComplete)
            StopBelow(this);
        base.Complete();
    }

    private static void StopBelow(BaseAction outer)
    {
        foreach (var action in outer.actions)
        {
            action.StopPlaying();
            StopBelow(action);
        }
    }
}
