/*
 * Sets up a bucket that spawns balls of one taste when it is tapped or dragged. Each spawned ball
 * is moved into the room, placed at the mouth and counted, and the count chooses which fill is
 * shown.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes the buckets, out of which balls come.</summary>
internal static class BucketFactory
{
    /// <summary>Height in units from the bucket's foot to the ice cream in it.</summary>
    private const float Mouth = 1.5f;

    /// <summary>
    /// Balls taken before the bucket is refilled.
    /// </summary>
    private const int Scoops = 6;

    /// <returns>Where the ice cream is.</returns>
    public static Transform AddTo(SceneObject room, CafeId taste, Vector2 foot)
    {
        var bucket = room.Add(Content.Figure("bucket"), at: foot);
        bucket.Name = $"{taste}";
        bucket.Add(new SortingGroup { Order = IceCreamSortingOrders.Buckets });
        StandingShadow.AddTo(bucket, width: 2);
        var figure = bucket.Get<Figure>()!;
        figure.Put("label", Content.Figure($"label-{Taste.Of(taste).Name}"));
        SceneObject[] fills = [figure.Part("fill.full"), figure.Part("fill.half"), figure.Part("fill.low")];
        foreach (var fill in fills)
            fill.Get<SpriteRenderer>()?.Color = Taste.Of(taste).Color;

        var mouth = bucket.Add("Mouth", at: (0, Mouth)).Transform;
        var owner = bucket.Add(new CounterToObjectSetter { _countable = AddCounter(bucket, fills) });
        var spawner = bucket.Add(new SimpleSpawner { _spawnableObject = BallFactory.Template(taste) });
        spawner._onObjectSpawned.Add(ball =>
        {
            ball.SetParent(room);
            ball.Transform.Position = mouth.Position;
            owner.SetValue(ball);
            // The ball needs the bucket's counter before the next line, where the ball itself adds
            // the 1. It therefore counts as taken once spawned, wherever it ends up.
            ball.Get<CounterDispatcher>()!.DispatchCountAddValue(1);
            CafeSignals.Send<IceCreamRoomChannel.IceCreamBallSpawnedSignal>(ball);
            ball.Transform.Scale = Vector3.Zero;
            // The appear signal follows only after the 0.15 of growing, while the spawned signal
            // has already gone out.
            ball.Transform.ScaleTo(1, 0.15f).OnDone(CafeSignals.Send<IceCreamRoomChannel.IceCreamBallAppearSignal>);
        });
        // The height is 2.3 above the foot, which is 0.8 above the ice cream.
        var scooping = bucket.Add(new Scooping
        {
            _spawner = spawner,
            _eyes = bucket.Add(new WatchingEyesInvoker()),
            _height = foot.Y + Mouth + 0.8f,
        });
        bucket.Add(new TouchReaction { _sound = Content.Sound("scoop") });
        bucket.OnTap(_ => scooping.Take());
        bucket.OnDrag(scooping.Carry);
        return mouth;
    }

    /// <summary>Counts the balls that were taken: the bucket empties with them, and is full again after the last.</summary>
    private static Counter AddCounter(SceneObject bucket, SceneObject[] fills)
    {
        var picture = bucket.Add(new BucketStateChanger { _states = fills });
        var counter = bucket.Add(new Counter { _maxValue = Scoops });
        // Whole-number division after multiplying: with three fills, 0 and 1 taken show full, 2
        // and 3 half, 4 and 5 low. Dividing first would give 0 for all of these.
        counter._valueChanged.Add(taken => picture.SetActiveState(taken * fills.Length / Scoops));
        counter._counted.Add(_ =>
        {
            // Starts the next round of six, and the line after it shows the full fill again.
            counter.ResetToDefault();
            picture.SetActiveState(0);
            Content.Sound("bucket-refill").PlayOnce();
        });
        return counter;
    }
}
