/*
 * Casts rays at flat quads placed at different depths and also asks for them as plain 2D shapes.
 * Add builds a page from -1 to 1 across and 0 to 1 up, whose texture coordinates equal its
 * corners, so a hit's Uv tells the place in the mesh's own space.
 */
namespace Stage.Tests;

public sealed class MeshColliderTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly MeshHit[] _hits = new MeshHit[8];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Turned by 60 degrees, the ray at x = 0.25 meets the page at 0.25 / cos 60 = 0.5 along its
    /// width, where it has come nearer by 0.5 * sin 60 = 0.433. Turned by 180 it is hit from
    /// behind, so x changes its sign.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "(0.25, 0.75, 3) 13 (0.25, 0.75)")]
    [InlineData(180, 1, "(0.25, 0.75, 3) 13 (-0.25, 0.75)")]
    [InlineData(60, 1, "(0.25, 0.75, 2.567) 12.567 (0.5, 0.75)")]
    [InlineData(0, 0, "(0.25, 0.75, 3) 13 (0.25, 0.75)")]
    public void A_ray_finds_the_place_on_the_picture_from_both_sides(float turn, float depthScale, string expected)
    {
        var page = Add("page", z: 3);
        (page.Transform.Rotation, page.Transform.Scale) = (Quaternion.FromAngles((0, turn, 0)), (1, 1, depthScale));

        Assert.Equal(1, ColliderQuery.RaycastMeshes(new Ray((0.25f, 0.75f, -10), Vector3.Forward), _hits));

        var hit = _hits[0];
        Assert.Equal(expected, FormattableString.Invariant($"{hit.Point} {hit.Distance:0.###} {hit.Uv}"));
    }

    [Fact]
    public void Of_many_meshes_the_nearest_are_found_on_the_right_layers_and_in_reach()
    {
        for (var i = 0; i < 12; i++)
            Add($"{i}", z: 12 - i).SceneObject.Layer = i % 2;
        // This would be the nearest of all, but it covers x from 4 to 6 and the ray passes at 0.5.
        Add("beside", z: 0).Transform.Position = (5, 0, 0);
        var ray = new Ray((0.5f, 0.5f, 0), Vector3.Forward);

        Assert.Equal(8, ColliderQuery.RaycastMeshes(ray, _hits));
        Assert.Equal("11 10 9 8 7 6 5 4", Names(8));
        // The odd names are on layer 1 at depths 1, 3, 5, 7 and so on, so a reach of 5.5 leaves
        // three.
        Assert.Equal(3, ColliderQuery.RaycastMeshes(ray, _hits, length: 5.5f, layers: 1 << 1));
        Assert.Equal("11 9 7", Names(3));
    }

    [Fact]
    public void Seen_straight_on_it_is_a_shape_like_any_other_also_where_it_lies_over_itself()
    {
        var collider = Add("page", z: 0);
        // This doubles the half of the quad that holds (0.2, 0.8). A rule that counts crossings
        // would take it for a hole.
        collider.Mesh!.AddTriangle(0, 1, 2);
        // The mesh was changed in place, so it is assigned again to run the collider's setter.
        collider.Mesh = collider.Mesh;

        Assert.Equal(
            [true, true, false],
            new Vector2[] { (0.2f, 0.8f), (0.8f, 0.2f), (1.2f, 0.5f) }.Select(point => ColliderQuery.Topmost(point) == collider));
    }

    private MeshCollider Add(string name, float z)
    {
        var mesh = new Mesh();
        foreach (var corner in (ReadOnlySpan<Vector2>)[(-1, 0), (-1, 1), (1, 1), (1, 0)])
            mesh.Add(new MeshVertex(corner, corner));
        mesh.AddQuad(0, 1, 2, 3);
        var collider = new MeshCollider { Mesh = mesh };
        _host.Root.Add(name, at: (0, 0, z), collider);
        return collider;
    }

    private string Names(int count) => string.Join(' ', _hits.Take(count).Select(hit => hit.Collider.SceneObject.Name));
}
