/*
 * Checks the outlines that packing finds around opaque pixels, by counting their corners and by
 * asking a collider and a renderer about single points.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class OutlineTests
{
    /// <summary>
    /// Each number is the corners of one line. A hole has a line of its own, while a speck of one
    /// pixel and a faint fill have none.
    /// </summary>
    [Theory]
    [InlineData("""<rect x="2" y="2" width="36" height="16"/>""", "4")]
    [InlineData("""<rect x="2" y="2" width="10" height="16"/><rect x="20" y="2" width="10" height="16"/>""", "4 4")]
    [InlineData("""<path fill-rule="evenodd" d="M 2 2 H 38 V 18 H 2 Z M 10 6 V 14 H 30 V 6 Z"/>""", "4 4")]
    [InlineData("""<path d="M 2 2 H 38 V 10 H 12 V 18 H 2 Z"/>""", "6")]
    [InlineData("""<rect x="2" y="2" width="36" height="16"/><rect x="39" y="1" width="1" height="1"/>""", "4")]
    [InlineData("""<rect width="40" height="20" fill-opacity="0.2"/>""", "")]
    public void A_picture_has_lines_around_what_is_opaque(string shapes, string corners)
    {
        using var folder = new PackedFolder(("toys/toy.svg", Drawn(shapes)));
        using var host = folder.Open();
        Content.Load("toys");
        host.Frame();
        Assert.Equal(corners, string.Join(' ', Content.Art("toys/toy").Outline.Select(line => line.Length)));
    }

    [Fact]
    public void A_flipped_picture_and_its_collider_cover_what_is_opaque()
    {
        using var folder = new PackedFolder(("toys/moon.svg",
            Drawn("""<circle cx="10" cy="10" r="9"/><rect x="16" y="7" width="23" height="6"/>""")));
        using var host = folder.Open();
        Content.Load("toys");
        host.Frame();
        var collider = new PolygonCollider();
        var picture = new SpriteRenderer { Sprite = Content.Art("toys/moon"), FlipX = true };
        host.Root.Add("Moon", picture, collider);

        // The collider gets no points from the test, so they come from the picture beside it.
        Assert.InRange(collider.Points.Length, 8, 24);
        (float, float)[] inside = [(0.1f, 0), (0.1f, 0.07f), (-0.15f, 0)], outside = [(0.18f, 0.08f), (-0.1f, 0.06f)];
        Assert.All(inside, p => Assert.True(collider.Contains(p) && picture.Covers(p), $"{p} lies outside"));
        // Unflipped, the circle would stand around (-0.1, 0) with radius 0.09 and cover the second
        // point. The first lies in a corner of the circle's bounding square.
        Assert.All(outside, p => Assert.False(collider.Contains(p) || picture.Covers(p), $"{p} lies inside"));
    }
}
