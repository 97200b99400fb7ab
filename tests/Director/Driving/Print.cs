using Playhouse.Books;
using Playhouse.Books.FlipBook;
using Stage;
using Scene = Playhouse.Books.Scene;

namespace Director;

/// <summary>Finds buttons that are printed on the pages of a book on a table: nothing of their own can be seen.</summary>
internal static class Print
{
    /// <summary>Width and height of one page, in the units in which its buttons are placed.</summary>
    private static readonly Vector2 _page = (512, 768);

    /// <summary>Where the paper is, in the world. Null for what isn't printed.</summary>
    public static Vector3? MiddleOf(SceneObject thing)
    {
        if (thing.Get<ButtonComponent>()?.node is not { scene.type: Scene.Type.ReadPage or Scene.Type.Contents } node
            || node.player.flipBook?.cover is not { } cover)
            return null;
        var middle = node.Transform.LocalPosition + node.Transform.Scale / 2;
        var isLeft = middle.X < _page.X;
        var share = new Vector2(middle.X / _page.X - (isLeft ? 0 : 1), 1 - middle.Y / _page.Y);
        return PointOf(isLeft ? cover.leftPageCollider : cover.rightPageCollider, share);
    }

    /// <summary>The page bends from side to side, and is straight from its foot to its head.</summary>
    private static Vector3 PointOf(MeshCollider page, Vector2 share)
    {
        var column = page.Mesh!.Vertices.ToArray()
            .OrderBy(vertex => MathF.Abs(vertex.Uv.X - share.X)).Take(2).OrderBy(static vertex => vertex.Uv.Y)
            .ToArray();
        return page.Transform.ToWorld(Calc.Lerp(column[0].Position, column[1].Position, share.Y));
    }
}
