using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Effects that are made once and shown in turn.</summary>
internal sealed class PoolObject : SoleComponent<PoolObject>
{
    internal Pool[] pools = [];

    private readonly Dictionary<string, Queue<SceneObject>> poolDictionary = [];

    protected override void OnWake()
    {
        PublishIfFirst();
        foreach (var pool in pools)
            poolDictionary[pool.tag] = Fill(pool);
    }

    /// <summary>Plays an effect there. When all are busy, the oldest is moved while it still plays.</summary>
    public void SpawnObject(string tag, Vector3 position)
    {
        if (!poolDictionary.TryGetValue(tag, out var queue) || !queue.TryDequeue(out var effect))
            return;
        effect.Transform.Position = position;
        effect.Active = true;
        queue.Enqueue(effect);
    }

    private Queue<SceneObject> Fill(Pool pool)
    {
        var holder = SceneObject.Add(pool.tag + "Parent");
        var queue = new Queue<SceneObject>(pool.sizeCount);
        for (var i = 0; i < pool.sizeCount; i++)
        {
            var effect = pool.poolObject.MakeAsleep();
            effect.Active = false;
            queue.Enqueue(holder.Add(effect));
        }
        return queue;
    }
}
