using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Finds, after each physics step, which triggers were entered, left or stayed in, and tells the components beside them.</summary>
internal sealed class TriggerPass(Host host)
{
    private readonly Dictionary<Pair, Contact> _contacts = [];
    private readonly List<Pair> _left = [];
    private readonly List<Pair> _entered = [];
    private readonly List<Pair> _stayed = [];
    private Entry[] _row = new Entry[64];
    private int _step;

    public void Run(List<Collider> colliders)
    {
        _step++;
        if (Watch(colliders) > 0)
            FindContacts(SortFromLeft(colliders));
        if (_contacts.Count == 0)
            return;
        SortOut();
        Tell();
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

    /// <summary>Little changes between two steps, so going through once is nearly all that it takes. A crowd that has just come is sorted as a whole.</summary>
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
                    && HaveMoved(a.Collider, b.Collider) && a.Collider.IsOverlay == b.Collider.IsOverlay && a.Collider.Overlaps(b.Collider))
                    Note(Pair.Of(a.Collider, b.Collider));
            }
        }
    }

    /// <summary>Against each other: parts of one figure, or of one scrolling ground, don't meet because it moves.</summary>
    private static bool HaveMoved(Collider a, Collider b) =>
        a.SceneObject != b.SceneObject
        && (a.HasReshaped || b.HasReshaped || HasMovedApart(a.Transform, b.Transform) || HasMovedApart(b.Transform, a.Transform));

    private static bool HasMovedApart(Transform at, Transform from)
    {
        for (var carrier = at; carrier != null && !carrier.Carries(from); carrier = carrier.Parent)
            if (carrier.HasMoved)
                return true;
        return false;
    }

    private void Note(Pair pair)
    {
        ref var contact = ref CollectionsMarshal.GetValueRefOrAddDefault(_contacts, pair, out var isKnown);
        // Switched off and on between two steps: left, and entered anew.
        if (isKnown && contact.Absences != pair.Absences)
            _left.Add(pair);
        if (!isKnown || contact.Absences != pair.Absences)
            contact = new Contact(_step, pair.Absences, 0);
        contact.LastStep = _step;
    }

    private void SortOut()
    {
        foreach (var (pair, contact) in _contacts)
        {
            if (contact.LastStep != _step)
                _left.Add(pair);
            else if (contact.FirstStep == _step)
                _entered.Add(pair);
            else
                _stayed.Add(pair);
        }
        foreach (var pair in _left)
            if (_contacts[pair].LastStep != _step)
                _contacts.Remove(pair);
    }

    /// <summary>What is left comes first, so that "the present one" is right for who goes from one trigger into the next.</summary>
    private void Tell()
    {
        foreach (var pair in _left)
        {
            Tell<ITriggerExit>(pair.First, pair.Second, static (handler, other) => handler.OnTriggerExit(other));
            Tell<ITriggerExit>(pair.Second, pair.First, static (handler, other) => handler.OnTriggerExit(other));
        }
        foreach (var pair in _entered)
        {
            // A coin that the first one took is no longer there for the second.
            if (!pair.IsPresent)
            {
                _contacts.Remove(pair);
                continue;
            }
            Tell<ITriggerEnter>(pair.First, pair.Second, static (handler, other) => handler.OnTriggerEnter(other));
            Tell<ITriggerEnter>(pair.Second, pair.First, static (handler, other) => handler.OnTriggerEnter(other));
        }
        foreach (var pair in _stayed)
        {
            if (!pair.IsPresent)
                continue;
            Tell<ITriggerStay>(pair.First, pair.Second, static (handler, other) => handler.OnTriggerStay(other));
            Tell<ITriggerStay>(pair.Second, pair.First, static (handler, other) => handler.OnTriggerStay(other));
        }
        _left.Clear();
        _entered.Clear();
        _stayed.Clear();
    }

    private void Tell<THandler>(Collider whose, Collider other, Action<THandler, Collider> call) where THandler : class
    {
        // The one told before may have added a component here, which starts before it hears anything.
        host.Lifecycle.StartWaiting();
        Handlers.Tell(host, whose.SceneObject, other, call, Search.All);
    }

    private readonly record struct Entry(Vector2 Min, Vector2 Max, bool IsTrigger, Collider Collider);

    private record struct Contact(int FirstStep, int Absences, int LastStep);

    private readonly record struct Pair(Collider First, Collider Second)
    {
        public int Absences => First.Absences + Second.Absences;
        public bool IsPresent => First.IsRunning && Second.IsRunning;

        public static Pair Of(Collider a, Collider b) => a.StableId < b.StableId ? new(a, b) : new(b, a);
    }
}
