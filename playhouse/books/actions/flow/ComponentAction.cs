namespace Playhouse.Books;

/// <summary>Holds a piece of behavior that is used as one: it begins at the entries inside, and completes at an exit there.</summary>
public sealed class ComponentAction : BaseAction
{
    internal bool stopOnComplete;

    /// <summary>
    /// Of those in its scene that are alone, one is under way at a time. Until that is over, none is started, nor while somebody reads the
    /// text. After that it begins. If a timer has led to it, that ends once more instead, since something else may be to be done by then.
    /// </summary>
    internal bool isAlone;

    private bool _isUnderWay;

    /// <summary>What is to be called after the text, as it was started while somebody read that.</summary>
    private Action? _afterText;

    private bool IsOtherUnderWay =>
        scene.allSceneActions.Exists(static other => other is ComponentAction { isAlone: true, _isUnderWay: true });

    protected override void ReadSettings(Table data)
    {
        stopOnComplete = data.Get("stop_on_complete", false);
        isAlone = data.Get("alone", false);
    }

    public override void Start()
    {
        _afterText = !isAlone || !scene.IsBeingRead ? null : scene.endedTimer is { } timer ? timer.Complete : Start;
        if (_afterText != null || (isAlone && IsOtherUnderWay))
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

    public override void StopPlaying() => (_isUnderWay, _afterText) = (false, null);

    public override void Update()
    {
        if (_afterText is not { } begin || scene.IsBeingRead)
            return;
        _afterText = null;
        if (!IsOtherUnderWay)
            begin();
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
