namespace Playhouse.Books.FlipBook;

/// <summary>
/// The triangles of a book on the table, with all that never moves. <see cref="Cover"/> puts their vertices in place.
/// Each triangle runs clockwise for those who see it from outside.
/// </summary>
internal static class CoverMeshes
{
    public const int COLUMNS = 20;
    public const int ROWS = 20;

    /// <summary>Vertices of a whole page.</summary>
    public const int ALL_ROWS = (COLUMNS + 1) * (ROWS + 1);

    /// <summary>Vertices of one face of a board: its outer corners, then those of the flat part.</summary>
    public const int PanelSize = 8;

    public const int Rings = 6;

    /// <summary>Vertices of a ring around the binding.</summary>
    public const int RingSize = 8;

    /// <summary>Vertices of one layer of a stack: two at each column, and once more the outer two.</summary>
    public const int StripSize = 2 * COLUMNS + 4;

    /// <summary>The part of a picture that lies on the slanted edge of a board.</summary>
    private const float COVER_ROUNDNESS = 0.01f;

    /// <summary>Outside of the front and back board, inside of both, and the binding.</summary>
    public static Mesh Cover()
    {
        var mesh = new Mesh();
        AddPanel(mesh, [(0, 0), (1, 0), (1, 1), (0, 1)]);
        AddPanel(mesh, [(0, 0), (1, 0), (1, 1), (0, 1)]);
        AddPanel(mesh, [(1, 1), (0, 1), (0, 0), (1, 0)]);
        AddPanel(mesh, [(1, 1), (0, 1), (0, 0), (1, 0)]);
        AddBinding(mesh);
        return mesh;
    }

    /// <summary>The edges of all pages, and the open left and right page.</summary>
    public static Mesh Pages()
    {
        var mesh = new Mesh();
        for (var i = 0; i < 4 * StripSize; i++)
            mesh.Add(new MeshVertex(default));
        AddEdges(mesh, first: 0, isLeft: true);
        AddEdges(mesh, first: 2 * StripSize, isLeft: false);
        mesh.BeginPart();
        AddPage(mesh, isMirrored: true);
        mesh.BeginPart();
        AddPage(mesh, isMirrored: false);
        return mesh;
    }

    /// <summary>Its left face, then its right one; the right one's vertices come first.</summary>
    public static Mesh TurningPage()
    {
        var mesh = new Mesh();
        AddVertices(mesh, isMirrored: false);
        AddVertices(mesh, isMirrored: true);
        AddGrid(mesh, first: ALL_ROWS, COLUMNS, ROWS, isMirrored: true);
        mesh.BeginPart();
        AddGrid(mesh, first: 0, COLUMNS, ROWS, isMirrored: false);
        return mesh;
    }

    /// <summary>An open page with a single row.</summary>
    public static Mesh Touched(bool isLeft)
    {
        var mesh = new Mesh();
        for (var column = 0; column <= COLUMNS; column++)
        {
            var share = column / (float)COLUMNS;
            var u = isLeft ? 1 - share : share;
            mesh.Add(new MeshVertex(default, (u, 0)));
            mesh.Add(new MeshVertex(default, (u, 1)));
        }
        AddGrid(mesh, first: 0, COLUMNS, rows: 1, isLeft);
        return mesh;
    }

    private static void AddPanel(Mesh mesh, ReadOnlySpan<Vector2> corners)
    {
        if (mesh.VertexCount > 0)
            mesh.BeginPart();
        var first = mesh.VertexCount;
        foreach (var corner in corners)
            mesh.Add(new MeshVertex(default, corner));
        foreach (var corner in corners)
            mesh.Add(new MeshVertex(default, Vector2.One * COVER_ROUNDNESS + corner * (1 - 2 * COVER_ROUNDNESS)));

        mesh.AddQuad(first + 4, first + 7, first + 6, first + 5);
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            mesh.AddQuad(first + next, first + i, first + 4 + i, first + 4 + next);
        }
    }

    private static void AddBinding(Mesh mesh)
    {
        mesh.BeginPart();
        var first = mesh.VertexCount;
        for (var ring = 0; ring < Rings; ring++)
        {
            var u = ring / 10f;
            foreach (var (side, v) in (ReadOnlySpan<(float, float)>)
                [(0, 0), (0.5f, 0), (0, 0.01f), (0, 0.99f), (0, 1), (0.5f, 1), (0.5f, 0.99f), (0.5f, 0.01f)])
                mesh.Add(new MeshVertex(default, (u + side, v)));
        }
        for (var ring = first; ring < first + (Rings - 1) * RingSize; ring += RingSize)
        {
            var next = ring + RingSize;
            // The inner face with its two ends, then the outer one.
            foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(0, 2), (2, 3), (3, 4), (5, 6), (6, 7), (7, 1)])
                mesh.AddQuad(ring + a, next + a, next + b, ring + b);
        }
    }

    /// <summary>Between the lower and the upper layer of a stack: along its two long sides, and at its outer end.</summary>
    private static void AddEdges(Mesh mesh, int first, bool isLeft)
    {
        for (var i = first; i < first + 2 * COLUMNS; i += 2)
        {
            AddSide(i, i + 2);
            AddSide(i + 3, i + 1);
        }
        AddSide(first + StripSize - 2, first + StripSize - 1);

        void AddSide(int a, int b)
        {
            if (!isLeft)
                (a, b) = (b, a);
            mesh.AddQuad(a, a + StripSize, b + StripSize, b);
        }
    }

    private static void AddPage(Mesh mesh, bool isMirrored)
    {
        var first = mesh.VertexCount;
        AddVertices(mesh, isMirrored);
        AddGrid(mesh, first, COLUMNS, ROWS, isMirrored);
    }

    private static void AddVertices(Mesh mesh, bool isMirrored)
    {
        for (var column = 0; column <= COLUMNS; column++)
            for (var row = 0; row <= ROWS; row++)
            {
                var share = column / (float)COLUMNS;
                mesh.Add(new MeshVertex(default, (isMirrored ? 1 - share : share, row / (float)ROWS)));
            }
    }

    /// <param name="isMirrored">Its columns run to the left, or it is seen from behind.</param>
    private static void AddGrid(Mesh mesh, int first, int columns, int rows, bool isMirrored)
    {
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                var low = first + column * (rows + 1) + row;
                var next = low + rows + 1;
                if (isMirrored)
                    mesh.AddQuad(low, next, next + 1, low + 1);
                else
                    mesh.AddQuad(low, low + 1, next + 1, next);
            }
    }
}
