using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Lets bubbles out below a boat under way. All boats share them.</summary>
public sealed class PoolingWaterBubbles : Component
{
    /// <summary>Makes a <see cref="WaterBubble"/>.</summary>
    internal Template _bubbleTemplate = null!;

    /// <summary>The area in which they begin. It turns with the boat.</summary>
    internal Vector2 rectangle = (1, 1);

    /// <summary>How many times a second bubbles may come.</summary>
    internal float frequency = 50;

    /// <summary>How many bubbles come at a time.</summary>
    internal int bubbleSpawnRate = 1;

    /// <summary>A boat that rests lets out none.</summary>
    internal bool sleeping = true;

    /// <summary>A boat that has come less far since the last ones rests.</summary>
    internal float minDistance = 0.02f;

    private const int MaxBubbles = 1000;
    private const float DepthBeforeWater = 0.1f;

    private static readonly PerRun<List<WaterBubble>> _bubbles = new(static () => []);
    private static readonly PerRun<Transform?> _parent = new();

    private WaterSurface? water;
    private float _elapsed;
    private Vector3 _lastPosition;
    private bool _canPool;

    protected override void OnWake()
    {
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, InitializeBubbles);
        ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, DisablePooling);
    }

    protected override void OnFrame()
    {
        if (!_canPool)
            return;
        _elapsed += Clock.FrameTime;
        if (_elapsed < 1 / frequency)
            return;
        _elapsed = 0;
        var place = Transform.Position;
        if (sleeping)
        {
            if (Vector3.Distance(place, _lastPosition) < minDistance)
                return;
            _lastPosition = place;
        }
        if (water.Alive()?.HeightAt(place.X) > place.Y - rectangle.Y / 2)
            for (var i = 0; i < bubbleSpawnRate; i++)
                Spawn();
    }

    /// <summary>The boat is on the sea.</summary>
    public void InitializeBubbles()
    {
        if (BoatFloat.instance is not { } sea)
            return;
        water = sea.water;
        _lastPosition = Transform.Position;
        if (_parent.Value.Alive() == null)
        {
            // The last ones went with their scene.
            _bubbles.Value.Clear();
            _parent.Value = Scenes.Active.Root.Add("Bubbles").Transform;
        }
        _canPool = true;
    }

    public void DisablePooling() => _canPool = false;

    private void Spawn()
    {
        var half = rectangle / 2;
        var place = Transform.Position
            + Transform.Rotation * new Vector3(Chance.Range(-half.X, half.X), Chance.Range(-half.Y, half.Y), 0);
        if (water!.HeightAt(place.X) < place.Y)
            place.Y = Transform.Position.Y - half.Y;
        FindFree()?.Rise(water, place with { Z = water.Transform.Position.Z - DepthBeforeWater });
    }

    private WaterBubble? FindFree()
    {
        var bubbles = _bubbles.Value;
        foreach (var bubble in bubbles)
            if (!bubble.SceneObject.Active)
                return bubble;
        if (bubbles.Count > MaxBubbles)
            return null;
        var made = _bubbleTemplate.Make(_parent.Value!.SceneObject).Get<WaterBubble>()!;
        bubbles.Add(made);
        return made;
    }
}
