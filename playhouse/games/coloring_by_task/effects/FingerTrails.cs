using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Numbers, letters or signs that whirl behind each finger that is drawn across a picture, as the way to play has them.</summary>
internal static class FingerTrails
{
    /// <summary>Sorting order over the picture and below its balloons.</summary>
    private const int Order = 140;

    /// <summary>Adds trails, which come wherever a picture <see cref="LeavesTrails"/>.</summary>
    /// <param name="isCelebrating">Asked at the begin of each drag. Then a trail is richer.</param>
    public static MultiDragParticlesConfigurator AddFingerTrails(
        this SceneObject root, ColoringStrategyCollection ways, Func<bool> isCelebrating)
    {
        var kinds = new ParticleChooserData
        {
            _coloringStrategyCollection = ways,
            _defaultParticle = Trail("plus", "minus"),
            _particleStrategies =
            [
                new(PlayMode.Numbers, Trail("1", "2", "3")),
                new(PlayMode.Letters, Trail("a", "b", "c")),
            ],
        };
        var (pool, toWorld) = (new ParticleProvider { _particleChooserData = kinds }, new ScreenToWorldPointTransferer());
        var trails = new MultiDragParticlesConfigurator { _pool = pool, _valueTransferer = toWorld };
        trails._objectSpawned.Add(trail => Enrich(trail, isCelebrating()));
        root.Add("Finger trails", pool, toWorld, trails);
        return trails;
    }

    /// <summary>Fingers that are drawn across it leave trails, also from what lies below it in the tree, until it goes.</summary>
    public static void LeavesTrails(this SceneObject picture, MultiDragParticlesConfigurator trails)
    {
        var (drags, fingers) = (picture.Add(new BeginEndDragProxy()), picture.Add(new ParticlesEventDataDispatcher()));
        drags._beginDrag.Add(fingers.DispatchAddEventDataSignal);
        drags._endDrag.Add(fingers.DispatchRemoveEventDataSignal);
        picture.Add(new DisableEventDispatcher())._disabled.Add(trails.ResetToDefault);
        // Without it there are no drags.
        picture.Add<DragProxy>();
    }

    private static Template Trail(params string[] pictures) => new(pictures[0], () =>
    {
        var (position, particles) = (new PositionSetter(), Whirl(pictures));
        var atRest = new ParticleEmissionChanger { _emissionValue = 5 };
        atRest.CacheParticleSystem(particles);
        return new SceneObject("Trail", position, particles, atRest,
            new BlinksParticleEmissionChanger { _emissionsValue = 3, _currentParticles = [particles] },
            new EmissionConfigurator { _positionSetter = position, _currentParticle = particles });
    });

    private static void Enrich(SceneObject trail, bool isRich)
    {
        var (atRest, onTheWay) = (trail.Get<ParticleEmissionChanger>()!, trail.Get<BlinksParticleEmissionChanger>()!);
        if (isRich)
        {
            atRest.EnableEmissions();
            onTheWay.ChangeEmissions();
        }
        else
        {
            atRest.DisableEmissions();
            onTheWay.ResetEmissions();
        }
    }

    /// <summary>Sparse and soon gone, so that it never hides the picture.</summary>
    private static ParticleEmitter Whirl(string[] pictures) => new()
    {
        Sprites = [.. pictures.Select(static picture => Content.Art($"{ColoringByTaskGame.Pack}/trail-{picture}"))],
        Emits = false,
        Order = Order,
        MaxCount = 40,
        RatePerUnit = 1.6f,
        Shape = new RoundShape { Size = (0.4f, 0.4f) },
        Life = 0.6f,
        Speed = (0.2f, 0.8f),
        Size = (0.8f, 1.1f),
        // They fly round in a small circle, but stay upright, or a plus would be a times.
        Turn = (-18, 18),
        StartColor = Bursts.RandomPartyColors,
        Velocity = (
            Curve.Through((0, 0), (0.25f, 2.6f), (0.5f, 0), (0.75f, -2.6f), (1, 0)),
            Curve.Through((0, 2.6f), (0.25f, 0), (0.5f, -2.6f), (0.75f, 0), (1, 2.6f))),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (1, 0.7f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.4f, 1), (1, 0)] },
    };
}
