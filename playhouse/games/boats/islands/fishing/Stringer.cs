using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The line on which the child sees its catches. Once it is full there is a feast, and all leap back into the sea.</summary>
public sealed class Stringer : Component
{
    /// <summary>The places for catches, in the order in which they fill.</summary>
    internal Transform[] _pegs = [];

    /// <summary>One more hangs there; this is how many do.</summary>
    internal readonly SceneEvent<int> _onHang = new();
    internal readonly SceneEvent _onCelebration = new();

    /// <summary>Raised when a catch falls into the water, with the place in the world.</summary>
    internal readonly SceneEvent<Vector3> _onDive = new();

    // The flight from the boat to the line.
    private const float FlightSeconds = 0.75f;
    private const float FlightHeight = 0.6f;

    // Seconds.
    private const float PauseBeforeFeast = 0.35f;
    private const float FeastSeconds = 2;
    private const float DiveSeconds = 0.55f;
    private const float SinkSeconds = 0.5f;

    /// <summary>Seconds between two that leap.</summary>
    private const float LeapPause = 0.11f;

    private const float LeapHeight = 1.1f;

    /// <summary>How far below the water line they are out of sight.</summary>
    private const float Depth = 1.2f;

    private readonly List<SceneObject> _catches = [];

    /// <summary>How many things are on the line, or on their way to it.</summary>
    internal int Count => _catches.Count;

    /// <summary>Lets the picture of a prize fly to the next peg.</summary>
    /// <param name="start">A place of the world.</param>
    public void Hang(SceneObject picture, Vector3 start)
    {
        if (Count == _pegs.Length)
            Empty();
        var peg = _pegs[Count];
        _catches.Add(picture);
        peg.SceneObject.Add(picture);
        var (group, size) = (picture.Get<SortingGroup>()!, picture.Transform.Scale.X);
        picture.Transform.Position = start.WithZ(peg.Position.Z);
        picture.Transform.Scale = Vector3.One * size / 2;
        group.Order = ObjectDrag.HeldOrder;
        picture.Transform.ScaleTo(size, FlightSeconds);
        picture.Transform.JumpLocalTo(Vector3.Zero, FlightHeight, 1, FlightSeconds).Ease(Ease.InOutSine).OnDone(() =>
        {
            group.Order = SeaSortingOrders.IslandProps;
            Arrive(_catches.IndexOf(picture) + 1);
        });
    }

    /// <summary>Nothing hangs there, whatever was under way.</summary>
    public void Clear()
    {
        StopCoroutines();
        _catches.Clear();
        foreach (var peg in _pegs)
            foreach (var one in peg.Children.ToArray())
                one.SceneObject.Destroy();
    }

    private void Arrive(int count)
    {
        _onHang.Raise(count);
        if (count == _pegs.Length)
            StartCoroutine(Feast());
    }

    private IEnumerator<Wait> Feast()
    {
        yield return Wait.Seconds(PauseBeforeFeast);
        foreach (var one in _catches)
            one.Get<Animator>()!.Play(FishingObject.Dangles);
        _onCelebration.Raise();
        yield return Wait.Seconds(FeastSeconds);
        Empty();
    }

    private void Empty()
    {
        StopCoroutines();
        foreach (var (i, one) in _catches.Index())
            Leap(one, i * LeapPause);
        _catches.Clear();
    }

    private void Leap(SceneObject one, float delay)
    {
        var side = Chance.Half() ? 1 : -1;
        var surface = one.Transform.Position.WithY(SeaScene.WaterLine) + (side * Chance.Range(0.1f, 0.5f), 0, 0);
        one.Transform.TurnBy(side * -360, DiveSeconds).Delay(delay);
        new Sequence()
            .Interval(delay)
            .Append(one.Transform.JumpTo(surface, LeapHeight, 1, DiveSeconds))
            .Call(() => _onDive.Raise(surface))
            .Append(one.Transform.MoveYTo(surface.Y - Depth, SinkSeconds).Ease(Ease.OutSine))
            .Join(one.Transform.ScaleTo(0, SinkSeconds).Ease(Ease.InQuad))
            .OnDone(one.Destroy)
            .BoundTo(one.Get<Animator>()!);
    }
}
