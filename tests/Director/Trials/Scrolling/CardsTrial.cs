using Director.Trials.Scrolling;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;
using static Director.Trials.Scrolling.Inhabitant;

namespace Director.Trials;

/// <summary>Seven cards on a washing line, which grow towards the middle. The row stops at its first and its last one.</summary>
internal sealed class CardsTrial : Trial
{
    // A row lies on the world's axis, so the picture is set around the line.
    private static readonly Vector3 _middle = (0, -3.1f, 0);

    private static readonly (Inhabitant Who, string Color)[] _cards =
    [
        (Tiger, "#8fd8f0"), (Penguin, "#ffd0db"), (Cat, "#d3c1f5"), (Tree, "#fff0a8"), (House, "#b8f0dd"), (Bird, "#ffc98f"),
        (Panda, "#c4ec93"),
    ];

    private static readonly (string Name, float X, float Y)[] _flowers =
    [
        ("sunflower", -8.3f, -4.8f), ("tulip", -6.9f, -5), ("bluebell", -4.4f, -4.7f),
        ("tulip", 3.7f, -4.55f), ("bluebell", 6.4f, -5), ("sunflower", 8.1f, -4.8f),
    ];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", at: _middle, new Camera()).Get<Camera>()!;
        var input = Outdoors.Swishing();
        var garden = root.Add("Garden", input);
        var air = garden.Add(Outdoors.Backdrop(horizon: -1.9f), at: _middle);
        air.Add("Hills", at: (0, -3.2f), new SpriteRenderer { Sprite = Art("hills") });
        air.Add("Meadow", at: (0, -4.35f),
            new SpriteRenderer { Sprite = Art("meadow-strip"), Mode = SpriteMode.Tiled, Size = (19.2f, 2.6f) });
        Yard.AddPlants(air, 0.58f, _flowers);
        Yard.AddRope(garden, 0);

        var row = garden.Add("Row");
        foreach (var (who, color) in _cards)
            AddCard(row, who, Color.Parse(color));

        var configuration = garden.Add(new BaseScrollConfiguration
        {
            _distanceObjectsValue = 4.6f,
            _hideObjectBorderPosition = 12,
            _clampDragValue = 1,
            _clampSpeedValue = 1,
            _inertiaRestriction = 0.45f,
            _clampInertiaDelayValue = 2,
            _animationCurveEase = Ease.OutSine,
            isScrollSnapping = true,
            _snapAnimationDurationClampValue = 0.25f,
            isScrollShouldResizing = true,
            _objectMinSizeValue = 0.6f,
            _objectMaxSizeValue = 1,
        });
        garden.Add(new Scroll { _scrollConfiguration = configuration, _rootTransform = row.Transform, _scrollInput = input });
        root.Add(Sparkle.Make(camera));
    }

    private static void AddCard(SceneObject row, Inhabitant who, Color color)
    {
        var peg = row.Add($"Card of the {who.Name}");
        var card = peg.Add(Figure("hanging-card"));
        card.Get<Figure>()!.Part("paint").GetBelow<SpriteRenderer>()!.Color = color;
        peg.Add(who.MoveInto(card, scale: 1));
        card.Add(new TouchReaction { _sound = Sound("tap") });
    }
}
