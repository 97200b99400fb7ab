using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A rainbow far behind the coasts. It sounds like a harp where a finger touches it.</summary>
internal static class Rainbow
{
    private const int Corners = 9;
    private const float Alpha = 0.75f;

    // Half of its width, outside and inside.
    private const float Outer = 6.2f;
    private const float Inner = 4.6f;

    /// <summary>How far the drawing's pivot is above the ends of the arc.</summary>
    private const float PivotHeight = 3.2f;

    public static SceneObject Make()
    {
        var rainbow = new SceneObject("Rainbow",
            new LinkPositionParallaxFrontIslands { target = Camera.Main?.Transform, xValue = 0.8f, yValue = 0.3f },
            new SpriteRenderer { Sprite = Content.Art("rainbow"), Order = SeaSortingOrders.Stars, Color = Color.White.WithAlpha(Alpha) },
            new PolygonCollider { Points = [.. Arc(Outer, 1), .. Arc(Inner, -1)], IsTrigger = true },
            new CornerTouchFilter());
        rainbow.Add(new PointerDownProxy())._pointerDown.Add(_ => Answer(rainbow));
        rainbow.Transform.LocalPosition = (0, SeaWater.Horizon + 2.7f, SeaSky.Depth);
        return rainbow;
    }

    private static void Answer(SceneObject rainbow)
    {
        Content.Sound("rainbow-harp").PlayOnce();
        rainbow.Get<SpriteRenderer>()!.Color = Color.White;
        rainbow.Get<SpriteRenderer>()!.FadeTo(Alpha, 1.5f);
    }

    /// <param name="way">1 from the left to the right, -1 back.</param>
    private static IEnumerable<Vector2> Arc(float radius, int way)
    {
        for (var i = 0; i < Corners; i++)
        {
            var turn = MathF.PI * i / (Corners - 1);
            yield return (-way * radius * MathF.Cos(turn), radius * MathF.Sin(turn) - PivotHeight);
        }
    }
}
