/*
 * Builds the sea bed from two hills, one before the other, with ripples and plants. AddHill
 * samples a hill's curve once and uses the points twice, for the filled sand and for its rim. The
 * drawing order within the ground's sorting group does the layering: plants at -1, hills at 0 and
 * 2, ripples at 4. FishingIsland shows the result only while a game runs.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The sand on which the jetty stands, below all that swims. Places are seen from the island's water line.</summary>
internal static class FishingGround
{
    private const float Left = -6;
    private const float Right = 16.5f;
    /// <summary>
    /// Below the lowest point that the crests are drawn through (-5.3), so that the sand has depth
    /// everywhere.
    /// </summary>
    private const float Bottom = -7;

    /// <summary>The distance from one corner of a crest to the next.</summary>
    private const float Step = 0.25f;
    private const float RimWidth = 0.07f;
    private const float RippleWidth = 0.045f;

    /// <summary>From back to front.</summary>
    private static readonly (Curve Crest, Color Sand, Color Rim)[] _hills =
    [
        (Curve.Through(
                (Left, -2.5f), (-3.6f, -2.05f), (0, -1.9f), (3.3f, -2.1f), (5.2f, -3.2f), (7.6f, -4.6f), (10.5f, -4.75f), (Right, -3.9f)),
            Color.Parse("#a9d3c4"), Color.Parse("#cbe8d6")),
        (Curve.Through((Left, -3.5f), (-2, -3.7f), (2, -4.5f), (6, -5.3f), (9.5f, -5.2f), (13, -5.05f), (Right, -5.3f)),
            Color.Parse("#c2e0c6"), Color.Parse("#dff2df")),
    ];

    private static readonly Color _rippleColor = Color.Parse("#8dbcae");

    /// <summary>
    /// One full sine wave of 13 points, 0.54 long and 0.045 high. Point 3, for example, is a
    /// quarter of the way, at its top: (0.135, 0.045).
    /// </summary>
    private static readonly Vector3[] _ripple =
        [.. Enumerable.Range(0, 13).Select(static i => new Vector3(i * 0.045f, 0.045f * MathF.Sin(i / 12f * MathF.Tau), 0))];

    /// <summary>The left ends of small waves in the sand.</summary>
    private static readonly Vector2[] _ripples =
    [
        (-2.6f, -2.9f), (0.6f, -2.75f), (2.6f, -3.5f), (4.6f, -4.3f), (-0.9f, -4.5f),
        (1.9f, -5.1f), (9.1f, -4.95f), (12.6f, -4.75f), (11.4f, -5.5f),
    ];

    /// <summary>Behind the crest, which hides their feet.</summary>
    private static readonly (string Drawing, Vector2 At, float Size)[] _plants =
        [("weed-a", (8.3f, -5.05f), 0.6f), ("coral-b", (13.6f, -4.85f), 0.6f)];

    private static readonly Clip _sways = new("sways", 8,
        Clip.Turn("leaf*", Clip.ToAndFro(8, 3, -5, 5)), Clip.Turn("coral*", Clip.ToAndFro(8, 2, -3, 3)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var ground = new SceneObject("Sea bed", new SortingGroup { Order = SeaSortingOrders.Finds }, new SandBankHider());
        // Orders go up in twos with the index, so a later hill covers an earlier one. A third hill
        // would get 4 and lift the ripples to 6.
        foreach (var (i, (crest, sand, rim)) in _hills.Index())
            AddHill(ground, crest, sand, rim, order: 2 * i);
        // Each ripple gets its own copy of the points, so changing one leaves the others alone.
        foreach (var at in _ripples)
            ground.Add("Ripple", at: at, new LineRenderer
            {
                Points = [.. _ripple],
                Width = RippleWidth,
                Color = _rippleColor,
                Order = 2 * _hills.Length,
                Material = DayLight.Scenery,
            });
        foreach (var (drawing, at, size) in _plants)
        {
            var plant = ground.Add(Content.Figure(drawing, size).LitBySky(), at: at);
            plant.Add(new SortingGroup { Order = -1 });
            plant.Add(new ClipPlayer { First = _sways });
        }
        return ground;
    }

    private static void AddHill(SceneObject ground, Curve crest, Color sand, Color rim, int order)
    {
        // From -6 to 16.5 in steps of 0.25 makes 90 steps and so 91 points, the last one right at
        // Right. The cast cuts off fractions: if Step didn't divide the width, the crest would end
        // short of Right and the sand would slope down from there.
        var count = (int)((Right - Left) / Step) + 1;
        Vector2[] line = [.. Enumerable.Range(0, count).Select(i => Left + i * Step).Select(x => new Vector2(x, crest.At(x)))];
        // The crest runs from left to right between the two bottom corners, so the outline goes
        // round once without crossing itself.
        ground.Add("Sand", new PolygonRenderer
        {
            Points = [(Left, Bottom), .. line, (Right, Bottom)],
            Color = sand,
            Order = order,
            Material = DayLight.Scenery,
        });
        ground.Add("Rim", new LineRenderer
        {
            Points = [.. line.Select(point => (Vector3)point)],
            Width = RimWidth,
            Color = rim,
            Order = order,
            Material = DayLight.Scenery,
        });
    }
}
