using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>What lies below a bridge: the far bank, and the water between two slopes of earth.</summary>
internal static class River
{
    private const float Surface = -5;

    // Where the drawing of the water ends.
    private const float Deep = -9.8f;

    // Lower than the picture ever shows.
    private const float Bed = -30;

    // In which the water flows on by the width of its drawing.
    private const float FlowSeconds = 6;

    /// <summary>What lies behind the pillars: the far bank, in the bridge's shadow and in the light, and the water before it.</summary>
    public static SceneObject FarSide(RoadStyle style, float length) => new("Far side",
        Bank(style, 0, 1),
        Bank(style, length, -1),
        Band(style, length, BridgeDeck.Bottom + 0.5f, "#8fc7a0"),
        Band(style, length, BridgeDeck.Bottom - 0.5f, "#a9d9a0"),
        Band(style, length, -4, "#9fdcf2"),
        Band(style, length, -4.7f, "#7fcdea"));

    /// <summary>The water before the pillars' feet.</summary>
    public static SceneObject Water(RoadStyle style, float length)
    {
        const float middle = (Surface + Deep) / 2;
        var flow = new TextureMover { _movementData = new TextureMovementData { _direction = (-1, 0), _speed = FlowSeconds } };
        var begin = new EnableEventDispatcher();
        begin._enabled.Add(flow.Begin);
        var waves = new SceneObject("Waves", flow, begin, new PolygonRenderer
        {
            Sprite = Content.Art("water"),
            Points = [.. Between(length, Surface, Deep).Select(static point => (point - (0, middle)) / RoadScenery.Scale)],
        });
        waves.Transform.LocalPosition = (0, middle);
        waves.Transform.Scale = new Vector3(RoadScenery.Scale, RoadScenery.Scale, 1);
        return new SceneObject("Water", Band(style, length, Deep + 0.1f, "#338bbd"), waves);
    }

    /// <summary>A layer from this height down: each next one covers the lower part of those before it.</summary>
    private static SceneObject Band(RoadStyle style, float length, float top, string color) =>
        new("Band", new PolygonRenderer { Points = Between(length, top, Bed), Color = Color.Parse(color) * style.Light });

    /// <summary>The grass along a slope, of which the river leaves a border.</summary>
    private static SceneObject Bank(RoadStyle style, float end, int way) => new("Bank", new LineRenderer
    {
        Points = [(end + way * SlopeAt(BridgeDeck.Bottom), BridgeDeck.Bottom), (end + way * SlopeAt(Bed), Bed)],
        Width = 1.2f,
        Color = Color.Parse("#64ad41") * style.Light,
    });

    private static Vector2[] Between(float length, float top, float bottom) =>
        [(SlopeAt(top), top), (length - SlopeAt(top), top), (length - SlopeAt(bottom), bottom), (SlopeAt(bottom), bottom)];

    /// <summary>How far from the bridge's end the earth reaches at a height.</summary>
    private static float SlopeAt(float height) => 1 + MathF.Max(0, BridgeDeck.Bottom - height) * 0.5f;
}
