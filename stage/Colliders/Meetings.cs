using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Tracks from step to step which colliders begin to touch, still touch or have parted, and tells the components beside them.
/// </summary>
internal abstract class Meetings(Host host)
{
    private readonly Dictionary<Pair, Meeting> _meetings = [];
    private readonly List<(Pair, Meeting)> _left = [];
    private readonly List<(Pair, Meeting)> _entered = [];
    private readonly List<(Pair, Meeting)> _stayed = [];
    private int _step;

    private protected abstract void Tell(SceneObject whom, Change change, Contact contact);

    private protected void BeginStep() => _step++;

    /// <param name="normal">Away from the second one.</param>
    private protected void Note(Collider first, Collider second, Vector2 point = default, Vector2 normal = default)
    {
        var isSwapped = first.StableId > second.StableId;
        var pair = isSwapped ? new Pair(second, first) : new Pair(first, second);
        ref var meeting = ref CollectionsMarshal.GetValueRefOrAddDefault(_meetings, pair, out var isKnown);
        // Switched off and on between two steps: left, and entered anew.
        if (isKnown && meeting.Absences != pair.Absences)
            _left.Add((pair, meeting));
        var firstStep = isKnown && meeting.Absences == pair.Absences ? meeting.FirstStep : _step;
        meeting = new Meeting(firstStep, _step, pair.Absences, point, isSwapped ? -normal : normal, pair.First.Body, pair.Second.Body);
    }

    private protected void EndStep()
    {
        if (_meetings.Count == 0)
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
        foreach (var (pair, meeting) in _meetings)
        {
            if (meeting.LastStep != _step)
                _left.Add((pair, meeting));
            else if (meeting.FirstStep == _step)
                _entered.Add((pair, meeting));
            else
                _stayed.Add((pair, meeting));
        }
        foreach (var (pair, _) in _left)
            if (_meetings[pair].LastStep != _step)
                _meetings.Remove(pair);
    }

    /// <summary>What is left comes first, so that "the present one" is right for who goes from one trigger into the next.</summary>
    private void Tell()
    {
        foreach (var (pair, meeting) in _left)
            Tell(pair, meeting, Change.Exit);
        foreach (var (pair, meeting) in _entered)
        {
            // A coin that the first one took is no longer there for the second.
            if (pair.IsPresent)
                Tell(pair, meeting, Change.Enter);
            else
                _meetings.Remove(pair);
        }
        foreach (var (pair, meeting) in _stayed)
            if (pair.IsPresent)
                Tell(pair, meeting, Change.Stay);
        _left.Clear();
        _entered.Clear();
        _stayed.Clear();
    }

    /// <summary>Each one's own object, then that of its body.</summary>
    private void Tell(in Pair pair, in Meeting meeting, Change change)
    {
        Tell(pair.First, meeting.FirstBody, new Contact(pair.Second, meeting.Point, meeting.Normal), change);
        Tell(pair.Second, meeting.SecondBody, new Contact(pair.First, meeting.Point, -meeting.Normal), change);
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

    private readonly record struct Meeting(
        int FirstStep, int LastStep, int Absences, Vector2 Point, Vector2 Normal, Body? FirstBody, Body? SecondBody);

    /// <summary>The elder first.</summary>
    private readonly record struct Pair(Collider First, Collider Second)
    {
        public int Absences => First.Absences + Second.Absences;
        public bool IsPresent => First.IsRunning && Second.IsRunning;
    }
}
