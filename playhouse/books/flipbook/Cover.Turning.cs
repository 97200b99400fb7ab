/*
 * Rolls the turning page around a cylinder whose line of contact moves from the outer edge of one
 * side to beyond the spine. TurnPage starts from the curves that BendStacks has just left, lifts
 * what the line has passed, and blends it into the opposite page towards the end. Both faces get
 * the same positions. From the finished vertices it derives the corner's place, the edge's angle
 * and, through PlaceShadow, the shadow.
 */
namespace Playhouse.Books.FlipBook;

// The page that is being turned: it rolls over a slanted line that wanders across the book.
public sealed partial class Cover
{
    private void TurnPage()
    {
        var toLeft = flipSide == FlipSide.right2left;
        var (turning, landing) = toLeft ? (rightPagePoints, leftPagePoints) : (leftPagePoints, rightPagePoints);
        var turned = Calc.Clamp01(pagesProgress);
        var rest = 1 - turned;

        // With a flipAngle of 210, a turn to the left begins at 201 degrees and reaches 180,
        // parallel to the spine, at a rest of 0.3. The other direction mirrors this, from 159.
        var slant = Calc.Lerp(180, toLeft ? flipAngle : 360 - flipAngle, rest - 0.3f) * Calc.ToRadians;
        var across = new Vector3(-MathF.Cos(slant), MathF.Sin(slant));
        var fold = new Vector3(toLeft ? Calc.Lerp(-3, 3.5f, rest) : Calc.Lerp(-3.5f, 3, turned), -PAGE_HEIGHT / 2);
        var radius = Calc.Lerp(1 - landing[^1].Z, 1 - turning[^1].Z, rest);
        var side = toLeft ? 1 : -1;

        var vertices = flippingPageMesh.Vertices;
        var atSpine = Vector3.Zero;
        for (var i = 0; i < CoverMeshes.ALL_ROWS; i++)
        {
            var point = Flat(turning, i);
            vertices[i].Position = vertices[CoverMeshes.ALL_ROWS + i].Position = point;
        }
        for (var row = 0; row <= CoverMeshes.ROWS; row++)
        {
            var held = Vector3.Zero;
            // Runs from the spine outwards, because held must be known before the rest of the row
            // is placed.
            for (var i = row; i < CoverMeshes.ALL_ROWS; i += CoverMeshes.ROWS + 1)
            {
                ref var point = ref vertices[i].Position;
                var way = Vector3.Dot(point.WithZ(0) - fold, across);
                // The line hasn't reached this vertex, which stays on its stack.
                if (way * side < 0)
                    continue;
                var rolled = Roll(point, way);
                // The page hangs on at the spine and draws the whole row along.
                if (i == row)
                    held = point - rolled;
                // In the last quarter the landing page takes over: at a rest of 0.1 it has 60%, at
                // 0 the two coincide.
                point = Calc.Lerp(Flat(landing, i), rolled + held, 4 * rest);
                vertices[CoverMeshes.ALL_ROWS + i].Position = point;
            }
        }
        flippingPageMesh.FindNormals();

        const int Outer = CoverMeshes.COLUMNS * (CoverMeshes.ROWS + 1);
        flipPageCornerCenter = vertices[Outer + CoverMeshes.ROWS / 2].Position;
        var edge = vertices[Outer].Position - vertices[Outer + CoverMeshes.ROWS].Position;
        // The edge runs from top to bottom, so an upright one gives -90 and the sum is 0.
        flipPageAngle = MathF.Atan2(edge.Y, edge.X) * Calc.ToDegrees + 90;
        PlaceShadow(vertices, turned);

        Vector3 Roll(Vector3 point, float way)
        {
            // The distance from the line becomes arc length, so the paper doesn't stretch. With
            // radius 1, a way of 1.57 ends 1 beyond the line and 1 up; a way of 4 has gone over
            // the top and lies 0.86 back behind the line, 2 up.
            var foot = point - across * way;
            var angle = way / radius;
            if (MathF.Abs(angle) >= MathF.PI)
                return foot - across * (way - side * MathF.PI * radius) - Vector3.Forward * (2 * radius);
            var (sin, cos) = MathF.SinCos(angle);
            return foot + across * (radius * sin) - Vector3.Forward * (radius * (1 - cos));
        }
    }

    private void PlaceShadow(ReadOnlySpan<MeshVertex> page, float turned)
    {
        const int Column = CoverMeshes.ROWS + 1;
        var (from, to) = (float.PositiveInfinity, float.NegativeInfinity);
        Reach(page[2 * Column + CoverMeshes.ROWS / 2].Position.X);
        Reach(page[CoverMeshes.COLUMNS * Column + CoverMeshes.ROWS / 2].Position.X);
        for (var column = 2; column <= CoverMeshes.COLUMNS; column++)
            Reach(page[column * Column + CoverMeshes.ROWS].Position.X);

        // It is narrower near both ends of the turn, and farther away while the page stands up.
        var narrow = Calc.Clamp((1 - 2 * MathF.Abs(turned - 0.5f)) / 0.1f, 0.75f, 1);
        // Grows from 1 at either end to 1.25 at half the turn.
        var far = (1 - MathF.Abs(2 * (turned - 0.5f))) * Calc.Lerp(0, 0.5f, turned) + 1;
        var sunk = flipSide == FlipSide.right2left ? 2 * (turned - 0.3f) : 2 * (0.7f - turned);
        shadow.Scale = (narrow * Calc.Clamp01((to - from) * far / PAGE_WIDTH) * 0.4305f, 0.57f, 1);
        shadow.LocalPosition = ((from + to) * narrow * 0.99f * far * 0.5f, Calc.Lerp(0, -0.03f, sunk), shadow.LocalPosition.Z);

        void Reach(float x) => (from, to) = (MathF.Min(from, x), MathF.Max(to, x));
    }
}
