namespace Playhouse.Games.Cars;

/// <summary>Sets things out in the air along the road, in another order each time.</summary>
public sealed class FlyingObjectsGenerator : Component
{
    internal SceneObject[] flyingObjects = [];

    /// <summary>The way from one thing to the next.</summary>
    internal float step = 40;
    internal float spawnPositionY;

    /// <summary>How much higher or lower one may be.</summary>
    internal float spawnPositionRangeY;
    internal float spawnPositionZ = 10;
    internal float startPositionX;
    internal bool initializeOnStart;

    protected override void OnStart()
    {
        Shuffle();
        if (initializeOnStart)
            Initialize();
    }

    public void Initialize()
    {
        var x = startPositionX;
        foreach (var thing in flyingObjects)
        {
            thing.Transform.Position = (x, spawnPositionY + Chance.Range(-spawnPositionRangeY, spawnPositionRangeY), spawnPositionZ);
            thing.Active = true;
            x += step;
        }
    }

    public void Shuffle() => Chance.Shuffle(flyingObjects);
}
