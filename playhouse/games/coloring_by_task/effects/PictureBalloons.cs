using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Balloons in the colors of a finished picture. They rise over it, and pop under a tap or a swipe, or after a while.</summary>
internal sealed class PictureBalloons : Component
{
    private const int Count = 16;

    /// <summary>Sorting order over the picture and below everything that is carried.</summary>
    private const int Order = 150;

    /// <summary>Units from the middle of the screen down to where balloons begin, out of sight.</summary>
    private const float Depth = 6.5f;

    /// <summary>Units that balloons keep from the sides of the screen, and so from the corner button.</summary>
    private const float Margin = 3.4f;

    private readonly Wait _pause = Wait.Seconds(0.28f);
    private readonly MovementData _rise = new() { _direction = (0, 1), _speed = 2.2f };
    private readonly PoolFloatNumbersData _sizes = new(0.7f, 0.8f, 0.9f);

    /// <summary>Lifetimes in whole seconds, below the maximum. After that a balloon would reach the upper edge.</summary>
    private readonly MinMaxValueRandomizer _lifetimes = new() { _minValue = 3, _maxValue = 6 };

    private readonly SequentialByScreenWidthPositionsConfigurator _rows = new()
    {
        _leftOffset = Margin,
        _rightOffset = -Margin,
        _itemsOffset = 2.2f,
    };

    private SceneObjectsSpawner _spawner = null!;
    private IReadOnlyList<Color> _colors = [];
    private int _released;

    /// <summary>Whether there are any to pop.</summary>
    public bool AreUp => SceneObject.GetBelow<BalloonPop>() != null;

    protected override void OnWake()
    {
        // They come long after the scene has opened.
        Content.Load("shared/balloon").BoundTo(SceneObject);
        SceneObject.Add("Rows", at: (0, -Depth), _rows);
        _spawner = SceneObject.AddSpawner("Balloon", MakeBalloon, Prepare);
    }

    protected override void OnDisable() => End();

    public void Begin(IReadOnlyList<Color> colors)
    {
        End();
        _colors = colors;
        _rows.Init();
        StartCoroutine(Release());
    }

    /// <summary>Takes all of them away at once.</summary>
    public void End()
    {
        StopCoroutines();
        _spawner.Dispose();
        _rows.Dispose();
    }

    private IEnumerator<Wait> Release()
    {
        for (_released = 0; _released < Count; _released++)
        {
            _spawner.Spawn(1);
            yield return _pause;
        }
    }

    private SceneObject MakeBalloon()
    {
        var balloon = Balloons.Make(Color.White);
        var pop = balloon.Get<BalloonPop>()!;
        var spawnable = balloon.Add(new SpawnableObject());
        var size = balloon.Add(new RandomFloatNumbersDispatcher { _pool = _sizes });
        var exploder = balloon.Add(new BalloonExploder { _randomizer = _lifetimes });
        balloon.Add(new DirectionMover { _movementData = _rise }).Begin();
        balloon.Add(new SwipePopper());
        balloon.Add(new SortingGroup { Order = Order });

        size._randomInvoked.Add(scale => balloon.Transform.Scale = (scale, scale, 1));
        exploder._explosion.Add(pop.Pop);
        pop._popped.Add(spawnable.ResetToDefault);
        spawnable._onInitialized.Add(pop.Rebind);
        spawnable._onInitialized.Add(size.SetRandomNumber);
        spawnable._onInitialized.Add(exploder.DelayExplosion);
        return balloon;
    }

    private void Prepare(SceneObject balloon)
    {
        Balloons.Paint(balloon, _colors[_released % _colors.Count]);
        _rows.ConfigurePosition(balloon);
    }
}
