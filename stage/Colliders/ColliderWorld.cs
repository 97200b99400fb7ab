namespace Stage;

/// <summary>All colliders that are switched on: answers queries and finds what touches.</summary>
internal sealed class ColliderWorld(Host host)
{
    private readonly List<Collider> _colliders = [];
    private readonly TriggerPass _triggers = new(host);
    private readonly Outline _area = new();

    public List<Collider> All => _colliders;

    /// <summary>For each object layer a mask of those that it never meets.</summary>
    public int[] Separated { get; } = new int[32];

    public void Add(Collider collider) => _colliders.Add(collider);

    public void Remove(Collider collider) => _colliders.Remove(collider);

    /// <summary>Reports the triggers that were entered, left or stayed in.</summary>
    public void Step() => _triggers.Run(_colliders);

    /// <summary>Topmost first.</summary>
    public int At(Vector2 point, Span<Collider> found, int layers)
    {
        var count = 0;
        foreach (var collider in _colliders)
            if (Counts(collider, layers) && collider.Contains(point))
                count = Insert(found, count, collider);
        return count;
    }

    /// <summary>Nearest first; of several at the same distance, the topmost.</summary>
    public int Cast(in Sweep sweep, Span<ColliderHit> hits, int layers)
    {
        var count = 0;
        foreach (var collider in _colliders)
            if (Counts(collider, layers) && sweep.Meet(collider) is { } hit)
                count = Insert(hits, count, hit);
        return count;
    }

    /// <summary>Nearest first; of several at the same distance, the topmost.</summary>
    public int Cast(Ray ray, Span<MeshHit> hits, float length, int layers)
    {
        var count = 0;
        foreach (var collider in _colliders)
        {
            if (collider is not MeshCollider mesh || !Counts(mesh, layers) || mesh.Raycast(ray, length) is not { } hit)
                continue;
            var at = count;
            while (at > 0 && ComesFirst(hit.Distance, mesh, hits[at - 1].Distance, hits[at - 1].Collider))
                at--;
            count = Insert(hits, count, at, hit);
        }
        return count;
    }

    public int Overlap(Rect area, Span<Collider> found, int layers)
    {
        _area.Clear();
        _area.AddBox(area, Matrix.Identity);
        return Overlap(_area, null, found, layers);
    }

    public int Overlap(Vector2 center, float radius, Span<Collider> found, int layers)
    {
        _area.Clear();
        _area.AddCircle(center, radius);
        return Overlap(_area, null, found, layers);
    }

    public int Overlap(Collider with, Span<Collider> found, int layers) => Overlap(with.Outline, with, found, layers);

    private int Overlap(Outline area, Collider? except, Span<Collider> found, int layers)
    {
        var count = 0;
        foreach (var collider in _colliders)
            if (collider != except && Counts(collider, layers, except?.IsOverlay == true) && collider.Outline.Overlaps(area))
                count = Insert(found, count, collider);
        return count;
    }

    /// <summary>On these layers, and really there: while a tree is being switched off, its later colliders are still listed.</summary>
    /// <param name="isOverlay">Whether those over everything are wanted, or those in the world.</param>
    public static bool Counts(Collider collider, int layers, bool isOverlay = false) =>
        collider.SceneObject.IsOnAny(layers) && collider.IsRunning && collider.SceneObject.ActiveInTree && collider.IsOverlay == isOverlay;

    private int Insert(Span<Collider> found, int count, Collider collider)
    {
        var at = count;
        while (at > 0 && IsAbove(collider, found[at - 1]))
            at--;
        return Insert(found, count, at, collider);
    }

    private int Insert(Span<ColliderHit> hits, int count, in ColliderHit hit)
    {
        var at = count;
        while (at > 0 && ComesFirst(hit.Distance, hit.Collider, hits[at - 1].Distance, hits[at - 1].Collider))
            at--;
        return Insert(hits, count, at, hit);
    }

    private bool ComesFirst(float distance, Collider collider, float otherDistance, Collider other) =>
        distance < otherDistance || (distance == otherDistance && IsAbove(collider, other));

    /// <summary>A full buffer loses its last one.</summary>
    private static int Insert<T>(Span<T> buffer, int count, int at, in T item)
    {
        if (at == buffer.Length)
            return count;
        var moved = Math.Min(count, buffer.Length - 1) - at;
        buffer.Slice(at, moved).CopyTo(buffer[(at + 1)..]);
        buffer[at] = item;
        return Math.Min(count + 1, buffer.Length);
    }

    private bool IsAbove(Collider a, Collider b) => host.Painter.CompareDrawing(a.SceneObject, b.SceneObject) > 0;
}
