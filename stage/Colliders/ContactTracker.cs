using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Tracks from step to step which colliders begin to touch, still touch or have parted, and tells the components beside them.
/// </summary>
internal abstract class ContactTracker(Host host)
{
    private readonly Dictionary<Pair, ContactState> _contactStates = [];
    private readonly List<(Pair, ContactState)> _left = [];
    private readonly List<(Pair, ContactState)> _entered = [];
    private readonly List<(Pair, ContactState)> _stayed = [];
    private int _step;

    private protected abstract void Tell(SceneObject whom, Change change, Contact contact);

    private protected void BeginStep() => _step++;

    /// <param name="normal">Away from the second one.</param>
    private protected void Note(Collider first, Collider second, Vector2 point = default, Vector2 normal = default)
    {
        var isSwapped = first.StableId > second.StableId;
        var pair = isSwapped ? new Pair(second, first) : new Pair(first, second);
        ref var contactState = ref CollectionsMarshal.GetValueRefOrAddDefault(_contactStates, pair, out var isKnown);
        // Switched off and on between two steps: left, and entered anew.
        if (isKnown && contactState.DisableCount != pair.DisableCount)
            _left.Add((pair, contactState));
        var firstStep = isKnown && contactState.DisableCount == pair.DisableCount ? contactState.FirstStep : _step;
        contactState = new ContactState(
            firstStep, _step, pair.DisableCount, point, isSwapped ? -normal : normal, pair.First.Body, pair.Second.Body);
    }

    private protected void EndStep()
    {
        if (_contactStates.Count == 0)
            return;
        SortOut();
        Tell();
    }

    private protected void Tell<THandler, TNews>(SceneObject whom, TNews news, Action<THandler, TNews> call) where THandler : class
    {
        // The one told before may have added a component here, which starts before it hears anything.
        host.Lifecycle.StartWaiting();
        Handlers.Tell(host, whom, news, call, Search.All);
    }

    private void SortOut()
    {
        foreach (var (pair, contactState) in _contactStates)
        {
            if (contactState.LastStep != _step)
                _left.Add((pair, contactState));
            else if (contactState.FirstStep == _step)
                _entered.Add((pair, contactState));
            else
                _stayed.Add((pair, contactState));
        }
        foreach (var (pair, _) in _left)
            if (_contactStates[pair].LastStep != _step)
                _contactStates.Remove(pair);
    }

    /// <summary>What is left comes first, so that "the present one" is right for who goes from one trigger into the next.</summary>
    private void Tell()
    {
        foreach (var (pair, contactState) in _left)
            Tell(pair, contactState, Change.Exit);
        foreach (var (pair, contactState) in _entered)
        {
            // A coin that the first one took is no longer there for the second.
            if (pair.IsPresent)
                Tell(pair, contactState, Change.Enter);
            else
                _contactStates.Remove(pair);
        }
        foreach (var (pair, contactState) in _stayed)
            if (pair.IsPresent)
                Tell(pair, contactState, Change.Stay);
        _left.Clear();
        _entered.Clear();
        _stayed.Clear();
    }

    /// <summary>Each one's own object, then that of its body.</summary>
    private void Tell(in Pair pair, in ContactState contactState, Change change)
    {
        Tell(pair.First, contactState.FirstBody, new Contact(pair.Second, contactState.Point, contactState.Normal), change);
        Tell(pair.Second, contactState.SecondBody, new Contact(pair.First, contactState.Point, -contactState.Normal), change);
    }

    private void Tell(Collider whom, Body? body, Contact contact, Change change)
    {
        Tell(whom.SceneObject, change, contact);
        if (body != null && body.SceneObject != whom.SceneObject)
            Tell(body.SceneObject, change, contact);
    }

    private protected enum Change
    {
        Enter,
        Stay,
        Exit,
    }

    private readonly record struct ContactState(
        int FirstStep, int LastStep, int DisableCount, Vector2 Point, Vector2 Normal, Body? FirstBody, Body? SecondBody);

    /// <summary>The elder first.</summary>
    private readonly record struct Pair(Collider First, Collider Second)
    {
        public int DisableCount => First.DisableCount + Second.DisableCount;
        public bool IsPresent => First.IsRunning && Second.IsRunning;
    }
}
