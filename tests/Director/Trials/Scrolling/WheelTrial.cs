using Director.Trials.Scrolling;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;
using static Director.Trials.Scrolling.Inhabitant;

namespace Director.Trials;

/// <summary>Twelve islands on an endless wheel: a finger turns and throws it, a tap brings an island to the top.</summary>
internal sealed class WheelTrial : Trial
{
    private const float Radius = 14;

    private static readonly Inhabitant[] _inhabitants = [Raccoon, Car, Panda, House, Bird, Plane, Tiger, Tree, Penguin, Duck, Cat, Boat];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        var input = Outdoors.Swishing();
        var world = root.Add("World", input, Outdoors.Backdrop(horizon: -4.5f));

        var wheel = world.Add("Wheel", at: (0, -Radius - 1.1f));
        foreach (var inhabitant in _inhabitants)
            AddIsland(wheel, inhabitant);

        var configuration = world.Add(new BaseScrollConfiguration
        {
            _scrollType = ScrollType.Rounded,
            _distanceObjectsValue = 360f / _inhabitants.Length,
            _hideObjectBorderPosition = 75,
            isScrollInfinite = true,
            _clampDragValue = Calc.ToDegrees / Radius,
            _clampSpeedValue = Calc.ToDegrees / Radius,
            // The strongest throw lasts two seconds and turns half the wheel.
            _inertiaRestriction = 3,
            _clampInertiaDelayValue = 0.68f,
            // The snap sets out from rest, so it needs an ease that begins slowly too.
            _animationCurveEase = Ease.InOutSine,
            isScrollSnapping = true,
            _snapAnimationDurationClampValue = 0.05f,
            isScrollShouldResizing = true,
            _objectMinSizeValue = 0.68f,
            _objectMaxSizeValue = 1.15f,
        });
        world.Add(new IslandWheel { _scrollConfiguration = configuration, _rootTransform = wheel.Transform, _scrollInput = input });
        root.Add(Sparkle.Make(camera));
    }

    private static void AddIsland(SceneObject wheel, Inhabitant inhabitant)
    {
        var spoke = wheel.Add($"Island of the {inhabitant.Name}");
        var island = spoke.Add("Place", at: (0, Radius)).Add(Figure("island", 0.72f));
        spoke.Add(inhabitant.MoveInto(island, scale: 1.3f));
        island.Add(new BoxCollider { Size = (8, 8), Offset = (0, 1.8f), IsTrigger = true });
        island.Add(new TouchReaction { _sound = Sound("tap") });
    }
}
