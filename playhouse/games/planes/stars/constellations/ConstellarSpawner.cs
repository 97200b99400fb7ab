/*
 * Makes one waiting constellation per template at the start and sends these same objects round a
 * queue. The loop takes the front one, sets it at the left or right edge and blocks further spawns
 * until its OnAway call puts it at the back. So they take turns in template order, one at a time.
 */
namespace Playhouse.Games.Planes;

/// <summary>Lets one constellation after the other stand far behind the sky, beside the picture at first.</summary>
public sealed class ConstellarSpawner : SpawnerBase
{
    internal List<Template> _templates = [];

    /// <summary>The distance from the camera at which the edge of the picture is measured.</summary>
    private const float Depth = 100;

    private readonly Queue<ConstellationSpawnedObject> _readyToSpawn = [];
    private bool _canSpawn = true;

    /// <summary>
    /// Both limits are exclusive and hold back new spawns only; a constellation already out stays
    /// until it is left behind.
    /// </summary>
    public bool IsSpawningAllowed => _camera.Transform.Position.Y > cameraYMin && _camera.Transform.Position.Y < cameraYMax;

    protected override void OnStart()
    {
        base.OnStart();
        Init();
        foreach (var template in _templates)
            _readyToSpawn.Enqueue(Make(template));
        isSpawningAllowed = true;
        Begin();
    }

    private protected override IEnumerator<Wait> Spawning() => SpawningLoop();

    public IEnumerator<Wait> SpawningLoop()
    {
        while (true)
        {
            if (_readyToSpawn.Count > 0 && IsSpawningAllowed && _canSpawn)
            {
                Spawn(_readyToSpawn.Dequeue());
                // With an interval of 5 seconds and a constellation left behind after 12, the next
                // one comes at about 12.
                yield return Wait.Seconds(spawnInterval);
            }
            yield return Wait.NextFrame;
        }
    }

    public void OnAway(ConstellationSpawnedObject constellation)
    {
        _canSpawn = true;
        constellation.SceneObject.Active = false;
        _readyToSpawn.Enqueue(constellation);
    }

    private ConstellationSpawnedObject Make(Template template)
    {
        var constellation = MakeWaiting<ConstellationSpawnedObject>(template);
        constellation.Init(_camera, _awayDistance);
        constellation.OnAway = OnAway;
        return constellation;
    }

    private void Spawn(ConstellationSpawnedObject constellation)
    {
        var place = Chance.Half() ? GetRandomRight(Depth) : GetRandomLeft(Depth);
        // Placed before it is switched on, so that its distance is not measured from its old
        // place.
        constellation.Spawn(place with { Z = Transform.Position.Z });
        constellation.SceneObject.Active = true;
        _canSpawn = false;
    }
}
