using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>
/// The boat's hold. What is let go over it jumps in and hides what came before; what is taken out brings that back. Twenty things are too
/// many: the boat grows heavy until one falls out.
/// </summary>
public sealed partial class DropToBoat : RTrigger, ITriggerExit
{
    /// <summary>Where the things lie.</summary>
    internal Transform _dropTransform = null!;

    /// <summary>Hidden things that are too many.</summary>
    internal int _maxItemsInBoat = 19;

    /// <summary>The least and greatest push that a thing gives as it lands.</summary>
    internal float _minForceOnDrop = 0.25f;
    internal float _maxForceOnDrop = 1.2f;
    internal Body boat = null!;
    internal float _OverencumberedMass = 10;

    /// <summary>Something has landed.</summary>
    internal readonly SceneEvent OnDropIn = new();

    /// <summary>It carries too much from now on.</summary>
    internal readonly SceneEvent _onOverload = new();

    private const float OverloadSeconds = 5;

    private static readonly PerRun<DropToBoat?> _instance = new();

    private readonly Stack<Dropped> _lastDroppeds = [];
    private Collider _collider = null!;
    private float _boatInitMass;
    private ObjectDrag? _entered;
    private ObjectDrag? _dropped;
    private float _droppedZ;

    /// <summary>What is about to make an overloaded boat lighter.</summary>
    private Tween? _dropOutObject;

    /// <summary>The hold of the boat that came last.</summary>
    public static DropToBoat? Instance => _instance.Value.Alive();

    /// <summary>False while a game of an island needs the things to stay.</summary>
    public bool canDropInOrDropOut { get; set; } = true;

    public bool isOverencumbered { get; private set; }

    public SceneObject objectsContainer => _dropTransform.SceneObject;

    protected override void OnWake()
    {
        _instance.Value = this;
        _collider = Get<Collider>()!;
        _boatInitMass = boat.Mass;
        ListenUntilDestroyed(SceneTransition.OnMiniGameLoadStart, ClearStack);
    }

    protected override void OnFrame()
    {
        FollowTaken();
        if (_entered.Alive() is { IsTouching: false, IsEating: false, canDropToBoat: true, isDestroyed: false })
            DropIn(DropSeconds, JumpPower);
    }

    /// <summary>Whatever was under way won't end.</summary>
    protected override void OnDisable()
    {
        _activeProcessesCount = 0;
        foreach (var thing in _flying)
            thing.Alive()?.LetFall();
        _flying.Clear();
    }

    public override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (other.Alive()?.Get<ObjectDrag>() is { IsOffered: true } thing && thing != _dropped)
            _entered = thing;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.Get<ObjectDrag>() is not { } thing || thing.SceneObject.Tag != ConstantsBoat.objectsDownTag)
            return;
        if (thing == _entered)
            _entered = null;
    }

    /// <summary>The one on top.</summary>
    public ObjectDrag? GetDropped() => _dropped.Alive();

    /// <summary>The one that a finger holds over the boat.</summary>
    public ObjectDrag? GetEntered() => _entered.Alive();

    public void EnableCollider(bool value) => _collider.Enabled = value;

    /// <summary>Weighs what lies in the boat.</summary>
    public void BoatMass()
    {
        if (_lastDroppeds.Count >= _maxItemsInBoat)
        {
            if (!isOverencumbered)
                _onOverload.Raise();
            isOverencumbered = true;
            boat.Mass = _OverencumberedMass;
            _dropOutObject ??= Tweens.Call(OverloadSeconds, DropOutObjectsWhenOvercumbered).InRealTime().BoundTo(this);
        }
        else if (isOverencumbered)
        {
            Unload();
        }
    }

    /// <summary>It arrives as light as it was built, whatever it carries.</summary>
    public void BoatMassReset()
    {
        _lastDroppeds.Clear();
        Unload();
    }

    /// <summary>Throws something out, again and again until the boat is light enough.</summary>
    public void DropOutObjectsWhenOvercumbered()
    {
        _dropOutObject = null;
        if (Finish.isFinish)
            return;
        ThrowOut();
        // It may have been busy.
        BoatMass();
    }

    /// <summary>Empties the boat for good.</summary>
    public void ClearStack()
    {
        _lastDroppeds.Clear();
        (_entered, _dropped) = (null, null);
        _activeProcessesCount = 0;
        for (var i = _dropTransform.Children.Count - 1; i >= 0; i--)
            _dropTransform.Children[i].SceneObject.Destroy();
        Unload();
    }

    private void Unload()
    {
        isOverencumbered = false;
        boat.Mass = _boatInitMass;
        _dropOutObject?.Kill();
        _dropOutObject = null;
    }
}
