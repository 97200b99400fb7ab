namespace Playhouse.Games.Boats;

/// <summary>Lets one thing after the other grow out of something, as soon as the last one is taken.</summary>
public sealed class GenerationObjects : Component
{
    /// <summary>The loose things that may grow.</summary>
    internal Template[] objectsDrag = [];

    /// <summary>How a thing grows: for a moment it is too large.</summary>
    internal Curve curve = Curve.Through((0, 0), (0.7f, 1.15f), (1, 1));
    internal Transform pullingParent = null!;

    /// <summary>The size of a thing that is ready.</summary>
    internal float scaleOffset = 0.85f;

    /// <summary>The sorting order of a thing that nobody has taken yet.</summary>
    internal int _order;

    /// <summary>A thing begins to grow.</summary>
    internal readonly SceneEvent _onGenerate = new();

    private const float RiseSeconds = 0.4f;

    private static readonly Vector3 _below = (0, -1, 0);
    private static readonly Vector3 _above = (0, 0.5f, 0);

    private URandom _random = null!;
    private ObjectDrag? _currentObject;
    private Sequence? _growth;
    private int _count;

    protected override void OnWake() => _random = new URandom(0, objectsDrag.Length - 1);

    protected override void OnEnable()
    {
        _count = 0;
        Generate();
    }

    protected override void OnFrame()
    {
        var thing = _currentObject.Alive();
        if (thing is { IsTouching: false } && thing.Transform.Parent == pullingParent)
            return;
        _currentObject = null;
        if (thing != null)
            LetGo(thing);
        Generate();
    }

    protected override void OnDisable()
    {
        for (var i = Math.Min(_count - 1, Transform.Children.Count) - 1; i >= 0; i--)
            if (Transform.Children[i].Get<ObjectDrag>() is { } left)
                left.SceneObject.Destroy();
    }

    public void Generate()
    {
        if (objectsDrag.Length == 0 || pullingParent.Children.Count > 0)
            return;
        _count++;
        var thing = objectsDrag[_random.Next()].Make(pullingParent.SceneObject);
        _currentObject = thing.Get<ObjectDrag>()!;
        _currentObject.SetOrder(_order);
        _currentObject.Stop();
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        thing.Transform.Scale = Vector3.Zero;
        thing.Transform.LocalPosition = _below;
        _growth = new Sequence()
            .Append(thing.Transform.MoveLocalTo(_above, RiseSeconds))
            .Append(thing.Transform.MoveLocalTo(Vector3.Zero, RiseSeconds))
            .Insert(0, thing.Transform.ScaleTo(scaleOffset, 2 * RiseSeconds).Ease(curve))
            .BoundTo(thing.Transform);
        _onGenerate.Raise();
    }

    /// <summary>Lets a thing go that was taken, even while it grew.</summary>
    private void LetGo(ObjectDrag thing)
    {
        _growth?.Kill();
        thing.SetScale(1, RiseSeconds);
        if (thing.Transform.Parent == pullingParent)
            thing.Transform.SetParent(Transform);
        Island.opened?.CheckObjectsCount();
    }
}
