using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Lets the apples of a tree fall into its crate, one after the other, and has them grow anew.</summary>
internal sealed class Harvest : Component
{
    internal Figure _tree = null!;
    internal Figure _crate = null!;
    internal SceneObject[] _apples = [];
    internal readonly SceneEvent _caught = new();

    /// <summary>The crate is full.</summary>
    internal readonly SceneEvent _filled = new();

    private const float Ground = -3.5f;

    /// <summary>From an apple's stem, which lies on its spot in the crate, down to the apple's own point.</summary>
    private static readonly Vector3 _belowStem = (0, -0.54f, 0);

    private readonly List<SceneObject> _fallen = [];

    protected internal override void OnWake()
    {
        foreach (var apple in _apples)
            apple.Get<Jumper>()!._jumpCompleted.Add(_caught.Raise);
    }

    public void HangAll()
    {
        foreach (var (i, apple) in _apples.Index())
            _tree.Put($"apple-{i + 1}", apple);
    }

    /// <summary>Whichever still hangs.</summary>
    public void DropApple()
    {
        if (Array.Find(_apples, apple => !_fallen.Contains(apple)) is { } next)
            Drop(next);
    }

    /// <summary>Nothing happens to one that has fallen.</summary>
    public void Drop(SceneObject apple)
    {
        if (_fallen.Contains(apple))
            return;
        _fallen.Add(apple);
        var spot = _crate.Part($"spot-{_fallen.Count}");
        // Behind the crate's front from the start.
        apple.SetParent(spot);
        var fall = MathF.Sqrt(apple.Transform.Position.Y - Ground) * 0.25f;
        apple.Transform.TurnTo(0, fall);
        apple.Transform.MoveYTo(Ground, fall).Ease(Ease.InQuad).OnDone(() =>
        {
            Content.Sound("meadow/apple").PlayOnce();
            apple.Get<Jumper>()!.SetPosition(spot.Transform.Position + _belowStem);
        });
    }

    /// <summary>Admires the full crate for a while, then empties it.</summary>
    public void Celebrate()
    {
        SceneObject.BurstStars(_crate.Transform.Position + (0, 1.5f, 0));
        Content.Sound("right-big").PlayOnce();
        _filled.Raise();
        StartCoroutine(GrowAnew());
    }

    private IEnumerator<Wait> GrowAnew()
    {
        yield return Wait.Seconds(2.5f);
        for (var i = 1; i <= _apples.Length; i++)
        {
            var apple = _apples[i - 1];
            Content.Sound("pop-small").PlayOnce();
            _crate.Show($"dot-{i}.empty");
            apple.Active = false;
            _tree.Put($"apple-{i}", apple);
            apple.Active = true;
            yield return Wait.Seconds(0.2f);
        }
        _fallen.Clear();
    }
}
