namespace Playhouse.Books.FlipBook;

// Boards and binding. Turns go about lines along the spine: seen from its lower end, with x to the right and z down.
public sealed partial class Cover
{
    private const float HalfSpine = THICKNESS / 2;
    private const float HalfBoardHeight = PAGE_HEIGHT / 2 * COVER_SCALE;
    private const float BoardWidth = PAGE_WIDTH * COVER_SCALE;

    /// <summary>The width of the slanted edge around the flat part of a board.</summary>
    private const float Bevel = COVER_THICKNESS * COVER_SCALE;

    /// <summary>The binding's curve, closed and open.</summary>
    private const float COVER_MIN_RAD = 0.3f;
    private const float COVER_MAX_RAD = 5;

    // Where the stacks of pages end and begin on the boards, and where the binding is fixed.
    private Vector3 left0;
    private Vector3 left1;
    private Vector3 left2;
    private Vector3 right0;
    private Vector3 right1;
    private Vector3 right2;

    /// <summary>Whether a shut book hides this place of the table from a view from above, to which its upper board looks larger.</summary>
    internal bool IsShutAt(Vector3 place)
    {
        var at = Transform.ToLocal(place);
        return at.X * progress is > 0 and < BoardWidth + THICKNESS && MathF.Abs(at.Y) < HalfBoardHeight + HalfSpine;
    }

    private void BendBoards()
    {
        prevProgress = progress = Calc.Clamp(progress, -1, 1);
        var (sin, cos) = MathF.SinCos(progress * 90 * Calc.ToRadians);
        PlaceCoverShadow(Calc.Clamp(sin * 1.09f, -1, 1));

        var inside = -COVER_THICKNESS;
        var middle = inside / 2;
        left0 = (-HalfSpine - PAGE_WIDTH, 0, inside);
        left1 = (-HalfSpine, 0, inside);
        left2 = (-HalfSpine, 0, middle);
        right0 = (HalfSpine + PAGE_WIDTH, 0, inside);
        right1 = (HalfSpine, 0, inside);
        right2 = (HalfSpine, 0, middle);

        var vertices = mesh.Vertices;
        for (var panel = 0; panel < 4; panel++)
            PutBoard(vertices.Slice(panel * CoverMeshes.PanelSize, CoverMeshes.PanelSize), isLeft: panel % 2 == 0, isInside: panel > 1);

        var spine = Vector3.Zero;
        if (progress != 0)
        {
            // The spine turns on the edge of the board that lies, and the other board on the spine.
            var turnsLeft = progress > 0;
            var hinge = turnsLeft ? right1 : left1;
            var next = hinge + new Vector3(cos, 0, sin) * (turnsLeft ? -THICKNESS : THICKNESS);
            spine = (hinge + next) / 2;
            for (var panel = turnsLeft ? 0 : 1; panel < 4; panel += 2)
                foreach (ref var vertex in vertices.Slice(panel * CoverMeshes.PanelSize, CoverMeshes.PanelSize))
                    Turn(ref vertex.Position);
            Turn(ref turnsLeft ? ref left0 : ref right0);
            Turn(ref turnsLeft ? ref left1 : ref right1);
            Turn(ref turnsLeft ? ref left2 : ref right2);

            void Turn(ref Vector3 point) => point = Turned(Turned(point, hinge), next);
        }
        PutBinding(vertices[(4 * CoverMeshes.PanelSize)..], spine, sin, cos);
        mesh.FindNormals();

        Vector3 Turned(Vector3 point, Vector3 center)
        {
            var (x, z) = (point.X - center.X, point.Z - center.Z);
            return new Vector3(center.X + cos * x - sin * z, point.Y, center.Z + sin * x + cos * z);
        }
    }

    /// <param name="closed">From 1, with the front cover closed, to -1, with the back cover.</param>
    private void PlaceCoverShadow(float closed)
    {
        coverShadow.Scale = (Calc.Lerp(1, 0.5f, MathF.Abs(closed)), 0.73f, 1);
        coverShadow.LocalPosition = (closed * 1.75f, 0, 0.02f);
    }

    private static void PutBoard(Span<MeshVertex> panel, bool isLeft, bool isInside)
    {
        var near = isLeft ? -HalfSpine - BoardWidth : HalfSpine;
        var far = near + BoardWidth;
        var top = isInside ? HalfBoardHeight : -HalfBoardHeight;
        var flat = isInside ? -COVER_THICKNESS : 0;
        Put(panel, 0, -COVER_THICKNESS / 2);
        Put(panel[4..], Bevel, flat);

        void Put(Span<MeshVertex> corners, float inset, float z)
        {
            var y = top - MathF.CopySign(inset, top);
            corners[0].Position = (far - inset, y, z);
            corners[1].Position = (near + inset, y, z);
            corners[2].Position = (near + inset, -y, z);
            corners[3].Position = (far - inset, -y, z);
        }
    }

    /// <summary>A part of a cylinder from one board to the other; the more the book is closed, the rounder.</summary>
    private void PutBinding(Span<MeshVertex> vertices, Vector3 spine, float sin, float cos)
    {
        var open = 1 - MathF.Abs(progress);
        var center = spine + new Vector3(sin, 0, -cos) * Calc.Lerp(COVER_MIN_RAD, COVER_MAX_RAD, open * open);
        var radius = (left2 - center).Length;
        var (from, to) = (AngleTo(center, left2), AngleTo(center, right2));
        if (MathF.Abs(from - to) > MathF.PI / 2)
            (from, to) = (from < 0 ? from + MathF.Tau : from, to < 0 ? to + MathF.Tau : to);
        (from, to) = (MathF.Min(from, to), MathF.Max(from, to));

        for (var i = 0; i < CoverMeshes.Rings; i++)
        {
            var isEnd = i is 0 or CoverMeshes.Rings - 1;
            var (z, x) = MathF.SinCos(from + (to - from) * i / (CoverMeshes.Rings - 1));
            var half = isEnd ? 0 : COVER_THICKNESS / 2;
            var (inner, between, outer) = (At(radius - half), At(radius), At(radius + half));
            var ring = vertices.Slice(i * CoverMeshes.RingSize, CoverMeshes.RingSize);
            ring[0].Position = ring[1].Position = between.WithY(-HalfBoardHeight);
            ring[2].Position = inner.WithY(Bevel - HalfBoardHeight);
            ring[3].Position = inner.WithY(HalfBoardHeight - Bevel);
            ring[4].Position = ring[5].Position = between.WithY(HalfBoardHeight);
            ring[6].Position = outer.WithY(HalfBoardHeight - Bevel);
            ring[7].Position = outer.WithY(Bevel - HalfBoardHeight);

            Vector3 At(float distance) => center + new Vector3(x, 0, z) * distance;
        }
    }

    private static float AngleTo(Vector3 from, Vector3 to) => MathF.Atan2(to.Z - from.Z, to.X - from.X);
}
