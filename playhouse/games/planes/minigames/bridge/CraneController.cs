using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Hands the parts of one bridge after the other to its hooks, and moves on once all of them are in their places.</summary>
public sealed class CraneController : SoleComponent<CraneController>
{
    /// <summary>The first one with nothing on it takes the next part.</summary>
    internal List<HookController> _hooks = [];
    internal List<SceneObject> _bridges = [];

    /// <summary>Seconds in which a complete bridge is celebrated before it leaves.</summary>
    internal float _celebration;
    internal readonly SceneEvent _bridgeStarted = new();
    internal readonly SceneEvent _partAccepted = new();
    internal readonly SceneEvent _bridgeCompleted = new();

    private const float ScrollSeconds = 2;

    private readonly List<BridgePart> _bridgeParts = [];
    private Bridge? _currentBridge;
    private Bridge? _builtBridge;
    private int _currentBridgeIndex;
    private CraneState _currentState;

    public enum CraneState
    {
        Idle = 0,
        Hinging = 1,
        Accepting = 2,
    }

    /// <summary>A part that touches them has left the picture.</summary>
    public SceneObject? LevelBounds => _currentBridge?.LevelBounds;

    /// <summary>Whether a part glides into its place.</summary>
    public bool IsAccepting => _currentState == CraneState.Accepting;

    /// <summary>The parts that are not in their places yet.</summary>
    internal IReadOnlyList<BridgePart> MissingParts => _bridgeParts;

    protected override void OnWake() => Publish();

    /// <summary>Starts the next bridge at once.</summary>
    public void Init()
    {
        Log.Info("Init");
        ResetHooks(initReset: true);
        IndexHooks();
        ScrollNewBridge(scrollIn: false);
    }

    /// <summary>Shows the first bridge, as before any was built.</summary>
    public void ResetCrane()
    {
        Log.Info("Reset");
        CancelDelays();
        ResetHooks(initReset: false);
        _bridgeParts.Clear();
        _currentBridgeIndex = 0;
        _currentState = CraneState.Idle;
        foreach (var bridge in _bridges)
            bridge.Get<Bridge>()!.ResetBridge();
        Show(_bridges[0]);
        _currentBridge!.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Lets a child who has come go on with what it left half built, or else begin the next bridge.</summary>
    internal void Enter()
    {
        if (_currentBridge == _builtBridge)
        {
            Init();
            return;
        }
        ResetHooks(initReset: true);
        ResetHooks(initReset: false);
        SetBridgeParts();
    }

    /// <summary>Ends the game as the child leaves. What it has built stays, in place of a bridge that has only just come.</summary>
    internal void Leave()
    {
        CancelDelays();
        ResetHooks(initReset: false);
        _currentState = CraneState.Idle;
        if (_builtBridge != null && !_currentBridge!.IsBegun)
        {
            _currentBridgeIndex = _bridges.IndexOf(_currentBridge.SceneObject);
            _currentBridge.ResetBridge();
            _currentBridge = _builtBridge;
            _currentBridge.ShowBuilt();
        }
        _currentBridge!.PutPartsAway();
    }

    /// <param name="scrollIn">Otherwise it is there at once, in place of the one before.</param>
    public void ScrollNewBridge(bool scrollIn)
    {
        if (_currentBridgeIndex == _bridges.Count)
            _currentBridgeIndex = 0;
        var next = _bridges[_currentBridgeIndex];
        if (scrollIn)
            _currentBridge?.ScrollOut(ScrollSeconds);
        else if (_currentBridge?.SceneObject != next)
            _currentBridge?.ResetBridge();
        Show(next);
        next.Get<ColorObjects>()?.Mix();
        if (scrollIn)
            _currentBridge!.ScrollIn(ScrollSeconds);
        else
        {
            _currentBridge!.Transform.LocalPosition = Vector3.Zero;
            StartBridge();
        }
        _currentBridgeIndex++;
    }

    public void StartBridge()
    {
        ResetHooks(initReset: false);
        _bridgeParts.Clear();
        _bridgeParts.AddRange(_currentBridge!.BridgeParts);
        SetBridgeParts();
        _bridgeStarted.Raise();
    }

    /// <summary>Offers all that wait or lie somewhere to the hooks. What the child has taken stays in its hand.</summary>
    public void SetBridgeParts()
    {
        foreach (var part in _bridgeParts)
        {
            part.SceneObject.Active = true;
            if (!part.IsWithChild)
                Hinge(part);
        }
    }

    /// <summary>The first free hook brings it, unless one has it already. Without a free hook it stays where it is.</summary>
    public void Hinge(BridgePart part)
    {
        if (part.IsHinged || _hooks.Exists(hook => hook.Brings(part)) || _hooks.Find(static hook => !hook.IsPartHinged) is not { } free)
            return;
        if (!IsAccepting)
            _currentState = CraneState.Hinging;
        free.Hinge(part);
    }

    /// <summary>Frees its hook for another one.</summary>
    public void Unhinge(BridgePart part)
    {
        var hook = _hooks[part.hookIndex];
        if (hook.Brings(part))
            hook.Unhinge();
    }

    public void BeginAcception() => _currentState = CraneState.Accepting;

    /// <summary>Offers what comes next, after a part has arrived in its place.</summary>
    public void Accept(BridgePart part)
    {
        Remove(part);
        SetBridgeParts();
        part.OnAccept();
        _partAccepted.Raise();
        if (_bridgeParts.Count == 0)
            Complete();
        _currentState = CraneState.Idle;
        // One that was let go on its place meanwhile is next.
        _bridgeParts.Find(static waiting => waiting.WaitsInPlace)?.AcceptOnAlign();
    }

    public void Remove(BridgePart part) => _bridgeParts.Remove(part);

    /// <param name="initReset">They are up at once, instead of letting go of their parts and going up.</param>
    public void ResetHooks(bool initReset)
    {
        foreach (var hook in _hooks)
            if (initReset)
                hook.ResetMidPoint();
            else
                hook.Reset();
    }

    public void IndexHooks()
    {
        for (var i = 0; i < _hooks.Count; i++)
            _hooks[i].hookIndex = i;
    }

    private void Show(SceneObject bridge)
    {
        bridge.Active = true;
        _currentBridge = bridge.Get<Bridge>()!;
    }

    private void Complete()
    {
        _builtBridge = _currentBridge;
        _bridgeCompleted.Raise();
        if (_celebration > 0)
            Delay(GoOn, _celebration);
        else
            GoOn();
    }

    private void GoOn() => ScrollNewBridge(scrollIn: true);
}
