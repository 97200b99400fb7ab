namespace Playhouse.Games.Shapes;

/// <summary>What every field of shapes needs: its pieces, the walls around them, and the finger that drags them.</summary>
internal static class PieceObjects
{
    /// <summary>The order of what hides pieces.</summary>
    public const int OrderAbove = 3;

    /// <summary>How near to a hole's middle a shape snaps, in units. Wherever its middle is over the hole, it does.</summary>
    public const float SnapRange = 2;

    // Thick enough that nothing gets through, however it came into them.
    private const float Thickness = 6;

    /// <summary>The size of the corner button with all that lies around it, in units.</summary>
    private static readonly Vector2 _cornerSize = (2.08f, 2.08f);

    /// <summary>Holes below trails below shapes, whatever their own orders are.</summary>
    public static (ObjectPool Shapes, ObjectPool Holes, TrailManager Trails) AddPools(this SceneObject root)
    {
        var holes = root.AddPool("Holes", PieceTemplates.Holes, order: 0);
        var trails = root.AddPool("Trails", PieceTemplates.Trails, order: 1);
        var shapes = root.AddPool("Shapes", PieceTemplates.Shapes, order: 2);
        return (shapes, holes, trails.SceneObject.Add(new TrailManager { mPool = trails }));
    }

    public static void AddTouch(this SceneObject root, Camera camera) =>
        root.Add("Touch", new TouchManager { mCamera = camera, mTouchLayers = 1 << Layers.Shapes });

    /// <summary>Puts walls at the four edges of the picture, and around its corner button.</summary>
    /// <returns>The one around the button.</returns>
    public static Collider AddWalls(this SceneObject root, Camera camera)
    {
        Vector2 upright = (Thickness, 2 * (camera.Size + Thickness));
        Vector2 level = (2 * (camera.HalfWidth + Thickness), Thickness);
        var walls = root.Add("Walls");
        walls.Add(new BoundController
        {
            mCamera = camera,
            mLeft = walls.AddWall("Left", upright, (-1, 0)).Transform,
            mRight = walls.AddWall("Right", upright, (1, 0)).Transform,
            mTop = walls.AddWall("Top", level, (0, 1)).Transform,
            mBottom = walls.AddWall("Bottom", level, (0, -1)).Transform,
        });
        var corner = walls.AddWall("Corner", _cornerSize + Vector2.One * Thickness, (-1, 1));
        corner.Transform.Position = new Vector2(-camera.HalfWidth, camera.Size) + Vector2.Scale(_cornerSize, (1, -1));
        return corner;
    }

    /// <param name="outwards">The direction away from the edge that pieces meet, on which the object stands.</param>
    private static BoxCollider AddWall(this SceneObject walls, string name, Vector2 size, Vector2 outwards)
    {
        var wall = new BoxCollider { Size = size, Offset = Vector2.Scale(size, outwards) / 2 };
        walls.Add(new SceneObject(name, wall) { Layer = Layers.ShapeWalls });
        return wall;
    }

    private static ObjectPool AddPool(this SceneObject root, string name, TemplateContainer templates, int order)
    {
        var pool = new ObjectPool { mTemplates = templates };
        root.Add(name, pool, new SortingGroup { Order = order });
        return pool;
    }
}
