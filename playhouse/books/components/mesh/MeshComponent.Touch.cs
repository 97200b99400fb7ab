namespace Playhouse.Books;

// How a mesh feels fingers and other meshes. It has a collider only while somebody listens.
public partial class MeshComponent : IPhysicsRaycastable, ITriggerEnter, ITriggerExit
{
    internal MeshCollider? meshCollider;
    internal int colliderReferenceCount;

    private TapListeners? _taps;
    private DragListeners? _drags;

    /// <summary>It meets another collider. Who listens then counts as a user of the collider too.</summary>
    public event Action<Collider>? triggerBegan;

    public event Action<Collider>? triggerEnded;

    /// <summary>How many want to hear of fingers or of what it meets.</summary>
    public int ColliderReferenceCount
    {
        get => colliderReferenceCount;
        set
        {
            colliderReferenceCount = Math.Max(value, 0);
            UpdateCollider();
        }
    }

    /// <summary>The shape in which fingers find it.</summary>
    private protected virtual Mesh? Shape => GetMesh();

    public MeshCollider? GetCollider() => meshCollider;

    /// <summary>A listener is called once, however often it is added. Each time counts as a user of the collider.</summary>
    public void AddEvent(PointerEventType type, Action<PointerEvent> listener)
    {
        PointerListeners listeners = IsDrag(type)
            ? _drags ??= SceneObject.Add<DragListeners>()
            : _taps ??= SceneObject.Add<TapListeners>();
        listeners.Add(type, listener);
        ColliderReferenceCount++;
    }

    public void RemoveEvent(PointerEventType type, Action<PointerEvent> listener)
    {
        PointerListeners? listeners = IsDrag(type) ? _drags : _taps;
        if (listeners?.Remove(type, listener) == true)
            ColliderReferenceCount--;
    }

    public void OnTriggerEnter(Collider other) => triggerBegan?.Invoke(other);

    public void OnTriggerExit(Collider other) => triggerEnded?.Invoke(other);

    private static bool IsDrag(PointerEventType type) =>
        type is PointerEventType.BeginDrag or PointerEventType.Drag or PointerEventType.EndDrag;

    private void UpdateCollider()
    {
        var isWanted = colliderReferenceCount > 0 && _isVisible && _isShownByNodes;
        if (isWanted && meshCollider == null && Shape is { } shape)
            meshCollider = SceneObject.Add(new MeshCollider { Mesh = shape, TakesPointers = false });
        if (meshCollider == null)
            return;
        meshCollider.IsTrigger = (triggerBegan ?? triggerEnded) != null;
        // A clip may have bent it since somebody last wanted to know.
        if (isWanted && !meshCollider.Enabled)
            meshCollider.Mesh = Shape;
        meshCollider.Enabled = isWanted;
    }
}
