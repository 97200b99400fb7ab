/*
 * Shakes a thing dropped on the place for _delay seconds, then swaps it for a random template of
 * another name. Begin starts this on the place's _onDrop, and the coroutine checks at each frame
 * that the same thing still lies there, so taking it up cancels the change.
 */
namespace Playhouse.Games.Boats;

/// <summary>Turns whatever the child puts on a place into something else.</summary>
public sealed class ThingChanger : Component
{
    internal DropToIsland _place = null!;

    /// <summary>Of loose things.</summary>
    internal Template[] _templates = [];

    /// <summary>Seconds for which the thing shakes before it changes.</summary>
    internal float _delay = 0.8f;

    /// <summary>The new thing is there.</summary>
    internal readonly SceneEvent _onChange = new();

    private const float ShakeAngle = 12;
    private const float ShakesPerSecond = 8;

    protected override void OnWake() => _place._onDrop.Add(Begin);

    public void Begin()
    {
        if (_place.Dropped is { } thing)
            StartRoutine(Change(thing));
    }

    private IEnumerator<Wait> Change(ObjectDrag thing)
    {
        var angle = thing.Transform.Angle;
        for (var time = 0f; time < _delay; time += Clock.FrameTime)
        {
            if (thing != _place.Dropped)
                yield break;
            // The swing widens with time: with a delay of 0.8, it reaches up to 6 degrees at 0.4
            // seconds and nears 12 at the end.
            thing.Transform.Angle = angle + ShakeAngle * time / _delay * MathF.Sin(time * ShakesPerSecond * MathF.Tau);
            yield return Wait.NextFrame;
        }
        if (thing != _place.Dropped)
            yield break;
        var old = thing.SceneObject;
        // If no template has another name, the old thing stays and _onChange isn't raised.
        Template[] others = [.. _templates.Where(template => template.Name != old.Name)];
        if (others.Length == 0)
            yield break;
        var at = old.Transform.Position;
        // Frees the place, or DropIn below would return without taking the new thing.
        _place.DropOut();
        old.Destroy();
        var changed = Chance.Pick(others).Make(at, parent: SceneObject);
        changed.Transform.Scale = Vector3.Zero;
        changed.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        _place.DropIn(changed.Get<ObjectDrag>()!);
        _onChange.Raise();
    }
}
