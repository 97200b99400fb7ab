/*
 * Waits for the place's _onDrop, shakes the thing that lies there, and swaps it for the one that
 * _next gives for its name. Taking the thing away during the shaking ends the coroutine without a
 * change.
 */
namespace Playhouse.Games.Boats;

/// <summary>Turns whatever the child puts on a place into something else.</summary>
public sealed class ItemTransformer : Component
{
    internal DropToIsland _place = null!;

    /// <summary>What a thing becomes whose name begins so: a loose thing, too.</summary>
    internal Func<string, Template> _next = null!;

    /// <summary>The new thing is there.</summary>
    internal readonly SceneEvent _onChange = new();

    private const float ShakeSeconds = 0.8f;
    private const float ShakeAngle = 12;
    private const float ShakesPerSecond = 8;

    protected override void OnWake() => _place._onDrop.Add(Begin);

    public void Begin()
    {
        if (_place.Dropped is { } thing)
            StartCoroutine(Change(thing));
    }

    private IEnumerator<Wait> Change(ObjectDrag thing)
    {
        // Taken from the place, as DropIn may still be turning the thing towards this angle.
        var angle = _place._angle;
        for (var time = 0f; time < ShakeSeconds && thing == _place.Dropped; time += Clock.FrameTime)
        {
            thing.Transform.Angle = angle + ShakeAngle * time / ShakeSeconds * MathF.Sin(time * ShakesPerSecond * MathF.Tau);
            yield return Wait.NextFrame;
        }
        if (thing == _place.Dropped)
            Replace(thing);
    }

    private void Replace(ObjectDrag thing)
    {
        // Empties the place first, because DropIn refuses a thing while another lies there.
        _place.DropOut();
        thing.SceneObject.Destroy();
        var next = _next(thing.SceneObject.Name).Make(thing.Transform.Position, parent: SceneObject.Parent);
        next.Transform.Scale = Vector3.Zero;
        next.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        // Raises no _onDrop, so the new thing doesn't start a change of its own.
        _place.DropIn(next.Get<ObjectDrag>()!);
        _onChange.Raise();
    }
}
