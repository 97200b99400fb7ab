namespace Stage;

// How it takes part in triggers and contacts.
public abstract partial class Collider
{
    private NearestAncestor<Body> _body;
    private List<Collider>? _ignored;

    /// <summary>Holds back what slides or rolls along it; the grip of two is between theirs.</summary>
    public float Friction { get; set; } = 0.4f;

    /// <summary>The share of its speed with which something bounces off; of two, the greater one counts.</summary>
    public float Bounciness { get; set; }

    /// <summary>The nearest body on its object or above, whose shape it belongs to. Without one, a solid collider is scenery.</summary>
    public Body? Body => _body.From(SceneObject);

    /// <summary>What it is to the solver, once there are bodies.</summary>
    internal SolverCollider? SolverCollider { get; set; }

    /// <summary>The two pass through each other from now on, and no trigger tells of them.</summary>
    public void Ignore(Collider other)
    {
        _ignored ??= [];
        _ignored.RemoveAll(static c => c.IsGone);
        if (!_ignored.Contains(other))
            _ignored.Add(other);
        // What sleeps on it falls through.
        Body?.Wake();
        other.Body?.Wake();
    }

    public void StopIgnoring(Collider other)
    {
        _ignored?.Remove(other);
        other._ignored?.Remove(this);
    }

    /// <summary>Nothing keeps them apart: neither their layers, nor a common body, nor <see cref="Ignore"/>.</summary>
    internal bool CanCollideWith(Collider other) =>
        LayerCollisions.AreEnabled(SceneObject.Host, SceneObject.Layer, other.SceneObject.Layer)
        && IsOverlay == other.IsOverlay
        && (Body is not { } body || body != other.Body)
        && _ignored?.Contains(other) != true && other._ignored?.Contains(this) != true;
}
