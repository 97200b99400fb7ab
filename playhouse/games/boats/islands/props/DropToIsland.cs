namespace Playhouse.Games.Boats;

/// <summary>A place on an island that holds one thing.</summary>
public sealed class DropToIsland : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>A thing snaps to its middle.</summary>
    internal bool _align;

    /// <summary>The angle of a thing that lies here, in degrees.</summary>
    internal float _angle = 10;
    internal int _dropInOrder = 6;

    /// <summary>It takes what a finger lets go over it, and what falls on it.</summary>
    internal bool _droppalbe = true;

    /// <summary>A part of the names of those things that it takes. Empty takes all.</summary>
    internal string _dropFilter = "";

    /// <summary>Lies here from the beginning.</summary>
    internal Template? _autoFillTemplate;

    /// <summary>The child has put something here.</summary>
    internal readonly SceneEvent _onDrop = new();

    private const float _dropInScale = 0.8f;
    private const float ScaleSeconds = 0.3f;
    private const float TurnSeconds = 0.2f;

    /// <summary>Seconds after which it rests until its island opens.</summary>
    private const float RestDelay = 0.25f;

    private ObjectDrag? _entered;
    private ObjectDrag? _dropped;

    /// <summary>What lies here has been here from the beginning.</summary>
    private bool instant;

    /// <summary>What lies here.</summary>
    public ObjectDrag? Dropped => _dropped.Alive() is { } thing && thing.Transform.Parent == Transform ? thing : null;

    protected override void OnStart()
    {
        AutoFill();
        Delay(() => Enabled = Island.opened != null, RestDelay);
        if (SceneObject.GetAbove<Island>() is not { } island)
            return;
        island.onOpen.Add(() => Enabled = true);
        island.onClose.Add(() => Enabled = false);
    }

    protected override void OnFrame()
    {
        if (_dropped != null && Dropped == null)
            LetGo();
        if (!_droppalbe || _entered.Alive() is not { IsTouching: false } thing)
            return;
        _entered = null;
        DropIn(thing);
        if (thing == Dropped)
            _onDrop.Raise();
    }

    public bool HasRoomFor(ObjectDrag thing) => Dropped == null && thing.SceneObject.Name.Contains(_dropFilter);

    public void AutoFill()
    {
        if (Dropped != null || _autoFillTemplate == null)
            return;
        var thing = _autoFillTemplate.Make(Transform.Parent!.Position, parent: SceneObject.Parent).Get<ObjectDrag>()!;
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        instant = true;
        DropIn(thing);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.Get<ObjectDrag>() is { isActive: true } thing)
            Enter(thing);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_entered != null && other.Alive()?.Get<ObjectDrag>() == _entered)
            _entered = null;
    }

    public void DropIn(ObjectDrag thing)
    {
        if (Dropped != null || thing.isDroppedToBoat || thing.Transform.Parent?.Get<DropToIsland>() != null)
            return;
        _dropped = thing;
        thing.Transform.SetParent(Transform);
        // At once: on its way there it would slip out of a finger that takes it up again.
        thing.Transform.LocalPosition = _align ? Vector3.Zero : thing.Transform.LocalPosition with { Z = 0 };
        thing.Get<ObjectView>()?.ActivateAndDisable();
        thing.Stop();
        thing.Transform.TurnLocalTo(_angle, instant ? 0 : TurnSeconds);
        // On the horizon its island has another size.
        if (instant)
            thing.Transform.Scale = Vector3.One * _dropInScale;
        else
            thing.SetScale(_dropInScale, ScaleSeconds);
        thing.SetActive(true);
        thing.SetOrder(_dropInOrder);
    }

    public void DropOut()
    {
        if (_dropped.Alive() is { } thing)
        {
            thing.SetScale(1, ScaleSeconds);
            thing.Get<ObjectView>()?.Enabled = true;
        }
        _dropped = null;
    }

    /// <summary>Forgets what the child has put here, and what has gone somewhere else.</summary>
    public void MakeDroppedNull()
    {
        if (Dropped == null || !instant)
            _dropped = null;
    }

    private void Enter(ObjectDrag thing)
    {
        if (HasRoomFor(thing))
            (_entered, instant) = (thing, false);
    }

    /// <summary>A finger has taken the thing up, and may put it back, unless that has become something else here.</summary>
    private void LetGo()
    {
        if (_dropped.Alive() is { IsTouching: true } thing)
        {
            DropOut();
            Enter(thing);
        }
        _dropped = null;
    }
}
