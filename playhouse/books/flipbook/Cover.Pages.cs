/*
 * Shapes the pages to the boards' present position. BendPages runs late in the frame after any
 * BendBoards, since its curves start from the points left there in left0 to right1. BendStacks
 * draws four curves in the x-z plane, stretches them along y into pagesMesh and leaves the two
 * upper ones in leftPagePoints and rightPagePoints. TurnPage and the meshes for fingers read these
 * arrays, so the stacks must be bent first.
 */
namespace Playhouse.Books.FlipBook;

// The two stacks of pages, whose uppermost ones lie open.
public sealed partial class Cover
{
    private const int Points = CoverMeshes.COLUMNS + 1;
    private const float Step = PAGE_WIDTH / CoverMeshes.COLUMNS;

    // From the spine outwards.
    private readonly Vector3[] leftPagePoints = new Vector3[Points];
    private readonly Vector3[] rightPagePoints = new Vector3[Points];

    private void BendPages()
    {
        (prevBookProgress, prevPagesProgress) = (bookProgress, pagesProgress);
        BendStacks(Calc.Clamp01(bookProgress));
        bookCenter = (leftPagePoints[0] + leftPagePoints[^1] + rightPagePoints[0] + rightPagePoints[^1]) / 4;

        flippingPageRenderer.Enabled = shadowRenderer.Enabled = IsPageTurning;
        if (IsPageTurning)
        {
            // Until pagesProgress is 0 or 1 again, the meshes for fingers keep the shape from
            // before the turn.
            TurnPage();
            return;
        }
        PutTouched(leftPageMesh, leftPagePoints);
        PutTouched(rightPageMesh, rightPagePoints);
        if (MathF.Abs(progress) < 0.6f)
        {
            UpdateLeftPageCollider();
            UpdateRightPageCollider();
        }
    }

    /// <param name="read">The share of the pages that lies on the left.</param>
    private void BendStacks(float read)
    {
        // Between these directions there is room for pages.
        var low = progress > 0 ? progress * 180 - 180 : -180;
        // The left board points along low and the right one along high, in the degrees of
        // Direction. An open book has -180 and 0; at progress 0.5 the left board stands upright
        // and low is -90; at 1 both are 0 and the pages lie pressed together.
        var high = progress < 0 ? progress * 180 : 0;
        var (steep, flat) = ((high - low) * 0.3f, (high - low) * 0.1f);

        var spine = Calc.Lerp(left1, right1, read);
        // Both stacks share this height. Open, it is 0.25, so a read of 0.25 makes the left stack
        // 0.0625 high and the right one 0.1875.
        var height = Calc.Lerp(0.5f, 1, MathF.Abs(progress)) * THICKNESS;
        var leftTop = left0 + Direction(progress > 0 ? progress * 180 - 90 : -90) * (height * read);
        var rightTop = right0 + Direction(progress < 0 ? progress * 180 - 90 : -90) * (height * (1 - read));

        Span<Vector3> lowest = stackalloc Vector3[Points];
        var vertices = pagesMesh.Vertices;
        Bend(lowest, left1, left0, MathF.Min(low + flat, high));
        PutStrip(vertices, lowest, v: 1);
        Bend(leftPagePoints, spine, leftTop, Calc.Lerp(low + flat, MathF.Min(low + steep, high), read));
        PutStrip(vertices[CoverMeshes.StripSize..], leftPagePoints, 1 - read);
        // The buffer is used a second time, so the left strip must have been written by now.
        Bend(lowest, right1, right0, MathF.Max(high - flat, low));
        PutStrip(vertices[(2 * CoverMeshes.StripSize)..], lowest, v: 0);
        Bend(rightPagePoints, spine, rightTop, Calc.Lerp(MathF.Max(low, high - steep), high - flat, read));
        PutStrip(vertices[(3 * CoverMeshes.StripSize)..], rightPagePoints, 1 - read);

        var grids = vertices[(4 * CoverMeshes.StripSize)..];
        PutPage(grids, leftPagePoints);
        PutPage(grids[CoverMeshes.ALL_ROWS..], rightPagePoints);
        pagesMesh.FindNormals();
    }

    /// <summary>A line of even steps, each of which turns more towards its target.</summary>
    /// <param name="direction">Of its first step, in degrees.</param>
    private static void Bend(Span<Vector3> points, Vector3 start, Vector3 target, float direction)
    {
        var angle = direction * Calc.ToRadians;
        points[0] = start;
        for (var i = 1; i < points.Length; i++)
        {
            var (z, x) = MathF.SinCos(angle);
            points[i] = points[i - 1] + new Vector3(x, 0, z) * Step;
            var wanted = AngleTo(points[i], target);
            // Atan2 jumps from -180 to 180 degrees at straight left, while the directions here run
            // from -180 to 0. Thus 179 becomes -181, and the curve doesn't swing round the wrong
            // way; the margin lets a page point slightly past straight right.
            if (wanted > 0.1f)
                wanted -= MathF.Tau;
            // Closes 40% of the gap: from -162 degrees with -181 wanted, the next step goes at
            // -169.6. The length stays 20 steps of 0.15, whether or not the target is reached.
            angle -= 0.4f * (angle - wanted);
        }
    }

    private static void PutStrip(Span<MeshVertex> strip, ReadOnlySpan<Vector3> points, float v)
    {
        for (var i = 0; i < CoverMeshes.StripSize; i++)
        {
            // The last two vertices repeat column 20, so that the outer end can have its own
            // picture coordinates.
            var column = Math.Min(i / 2, CoverMeshes.COLUMNS);
            strip[i].Position = points[column].WithY(i % 2 == 0 ? PAGE_HEIGHT / 2 : -PAGE_HEIGHT / 2);
            strip[i].Uv = (1 - column / (float)CoverMeshes.COLUMNS, v);
        }
        // The outer end shows the whole height of the picture's pages.
        strip[CoverMeshes.StripSize - 1].Uv.X = 1;
    }

    private static void PutPage(Span<MeshVertex> grid, ReadOnlySpan<Vector3> points)
    {
        for (var i = 0; i < CoverMeshes.ALL_ROWS; i++)
            grid[i].Position = Flat(points, i);
    }

    private static void PutTouched(Mesh page, ReadOnlySpan<Vector3> points)
    {
        var vertices = page.Vertices;
        // The lower vertex comes first, unlike in PutStrip; CoverMeshes.Touched numbers its
        // coordinates the same way.
        for (var i = 0; i < vertices.Length; i++)
            vertices[i].Position = points[i / 2].WithY(i % 2 == 0 ? -PAGE_HEIGHT / 2 : PAGE_HEIGHT / 2);
    }

    /// <summary>Where a vertex of an open page lies.</summary>
    private static Vector3 Flat(ReadOnlySpan<Vector3> points, int vertex) =>
        points[vertex / (CoverMeshes.ROWS + 1)].WithY(vertex % (CoverMeshes.ROWS + 1) * (PAGE_HEIGHT / CoverMeshes.ROWS) - PAGE_HEIGHT / 2);

    /// <summary>
    /// 0 points right, -90 up from the table towards lower z, and -180 left.
    /// </summary>
    private static Vector3 Direction(float degrees)
    {
        var (z, x) = MathF.SinCos(degrees * Calc.ToRadians);
        return new Vector3(x, 0, z);
    }
}
