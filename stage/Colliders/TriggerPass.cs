namespace Stage;

/// <summary>Finds, after each physics step, which triggers were entered, left or stayed in, and tells the components beside them.</summary>
internal sealed class TriggerPass(Host host) : ContactTracker(host)
{
    private Entry[] _row = new Entry[64];

    public void Run(List<Collider> colliders)
    {
        BeginStep();
        if (Watch(colliders) > 0)
            FindContacts(SortFromLeft(colliders));
        EndStep();
    }

    private protected override void Tell(SceneObject whom, Change change, Contact contact)
    {
        switch (change)
        {
            case Change.Enter:
                Tell<ITriggerEnter, Collider>(whom, contact.Other, static (handler, other) => handler.OnTriggerEnter(other));
                break;
            case Change.Stay:
                Tell<ITriggerStay, Collider>(whom, contact.Other, static (handler, other) => handler.OnTriggerStay(other));
                break;
            default:
                Tell<ITriggerExit, Collider>(whom, contact.Other, static (handler, other) => handler.OnTriggerExit(other));
                break;
        }
    }

    /// <summary>Notes where all colliders are. Returns how many triggers there are.</summary>
    private int Watch(List<Collider> colliders)
    {
        if (_row.Length < colliders.Count)
            _row = new Entry[colliders.Count * 2];
        var triggers = 0;
        for (var i = 0; i < colliders.Count; i++)
        {
            var collider = colliders[i];
            var outline = collider.Outline;
            collider.Settle();
            triggers += collider.IsTrigger ? 1 : 0;
            _row[i] = new Entry(outline.Min, outline.Max, collider.IsTrigger, collider);
        }
        Array.Clear(_row, colliders.Count, _row.Length - colliders.Count);
        return triggers;
    }

    /// <summary>
    /// Little changes between two steps, so going through once is nearly all that it takes. A crowd that has just come is sorted as a
    /// whole.
    /// </summary>
    private ReadOnlySpan<Entry> SortFromLeft(List<Collider> colliders)
    {
        var row = _row.AsSpan(0, colliders.Count);
        var moves = 0;
        for (var i = 1; i < row.Length && moves <= row.Length; i++)
        {
            var entry = row[i];
            var at = i;
            for (; at > 0 && row[at - 1].Min.X > entry.Min.X; at--)
                row[at] = row[at - 1];
            row[at] = entry;
            moves += i - at;
        }
        if (moves > row.Length)
            row.Sort(static (a, b) => a.Min.X.CompareTo(b.Min.X));
        if (moves > 0)
            for (var i = 0; i < row.Length; i++)
                colliders[i] = row[i].Collider;
        return row;
    }

    private void FindContacts(ReadOnlySpan<Entry> row)
    {
        for (var i = 0; i < row.Length; i++)
        {
            ref readonly var a = ref row[i];
            for (var j = i + 1; j < row.Length && row[j].Min.X <= a.Max.X; j++)
            {
                ref readonly var b = ref row[j];
                if ((a.IsTrigger || b.IsTrigger) && a.Min.Y <= b.Max.Y && b.Min.Y <= a.Max.Y
                    && HaveMoved(a.Collider, b.Collider) && a.Collider.CanCollideWith(b.Collider) && a.Collider.Overlaps(b.Collider))
                    Note(a.Collider, b.Collider);
            }
        }
    }

    /// <summary>
    /// Whether two colliders have moved against each other: parts of one figure, or of one scrolling ground, don't meet because it moves.
    /// </summary>
    private static bool HaveMoved(Collider a, Collider b) =>
        a.SceneObject != b.SceneObject
        && (a.HasReshaped || b.HasReshaped || HasMovedApart(a.Transform, b.Transform) || HasMovedApart(b.Transform, a.Transform));

    private static bool HasMovedApart(Transform at, Transform from)
    {
        for (var carrier = at; carrier != null && !carrier.IsSelfOrAncestorOf(from); carrier = carrier.Parent)
            if (carrier.HasMoved)
                return true;
        return false;
    }

    private readonly record struct Entry(Vector2 Min, Vector2 Max, bool IsTrigger, Collider Collider);
}
