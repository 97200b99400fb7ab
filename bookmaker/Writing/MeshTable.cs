/*
 * Writes a mesh into a component's keys, scaled from pixels to units, and returns the same table
 * for chaining.
 */
namespace Bookmaker;

internal static class MeshTable
{
    private const float PixelUnit = Page.Unit / 100;

    public static Table With(this Table keys, Mesh mesh)
    {
        keys["vertices"] = Array.ConvertAll(mesh.Points, point => new Vector3(point.X * PixelUnit, point.Y * PixelUnit, 0));
        keys["indices"] = new List<object?> { mesh.Triangles };
        return keys;
    }
}
