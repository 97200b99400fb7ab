/*
 * Checks what becomes of a mesh on its way to the painter: its parts, colors, texture places,
 * bounds and normals. The tests share a unit square, hand it to a MeshRenderer or a MeshImage, run
 * a frame and read the vertices and calls in the painter's picture, so no pixels are compared. The
 * square is made anew for each test, which may therefore change it freely.
 */
namespace Stage.Tests;

public sealed class MeshTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Mesh _mesh = Square();

    public MeshTests() => _host.Root.Add("camera", new Camera());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Each_part_is_drawn_with_its_own_material()
    {
        _mesh.BeginPart();
        _mesh.AddTriangle(0, 1, 2);
        var (shared, glowing) = (new Material(Shaders.Sprite), new Material(Shaders.Gradient));
        // The quad makes up the first part and the triangle the second. A null in Materials falls
        // back to Material, so the first part gets the shared one.
        _host.Root.Add("thing", at: (2, 0), new MeshRenderer { Mesh = _mesh, Material = shared, Materials = [null, glowing] });

        _host.Frame();

        var picture = _host.Host.Painter.Picture;
        Assert.Equal([(shared, 6), (glowing, 3)], picture.Calls.ToArray().Select(s => (s.Material, s.IndexCount)));
        // Both parts use the same four vertices, which go into the picture only once.
        Assert.Equal(4, picture.Vertices.Length);
        Assert.Equal((2, 1, 0), picture.Vertices[1].Position);
    }

    [Fact]
    public void Its_colors_are_mixed_with_the_renderers_and_its_textures_count_from_below()
    {
        _mesh.Vertices[0].Color = new Color32(255, 128, 0, 128);
        _mesh.Vertices[0].SecondUv = (3, 4);
        _host.Root.Add("thing", new MeshRenderer { Mesh = _mesh, Color = new Color(0, 1, 1, 0.5f) });

        _host.Frame();

        var vertices = _host.Host.Painter.Picture.Vertices;
        // Colors are multiplied and then premultiplied by alpha. Vertex 0 has alpha 128 * 0.5 = 64
        // and green 128 * 64 / 255 = 32; vertex 1 is white and simply takes the renderer's color.
        Assert.Equal([new Color32(0, 32, 0, 64), new Color32(0, 128, 128, 128)], vertices[..2].ToArray().Select(v => v.Color));
        Assert.Equal([new Vector2(0, 1), new Vector2(0, 0)], vertices[..2].ToArray().Select(v => v.Uv));
        Assert.Equal(new Vector2(3, 4), vertices[0].Share);
    }

    [Fact]
    public void An_interface_element_shows_it_in_pixels_from_its_pivot()
    {
        var canvas = _host.Root.Add("canvas", new Canvas());
        canvas.Add("page", LayoutRect.At(Alignment.BottomLeft, (30, 20), (200, 100)), new MeshImage { Mesh = _mesh });

        _host.Frame();

        // The corner (1, 1) lands one pixel from (30, 20): the mesh is not stretched to the 200 x
        // 100 of its element.
        Assert.Equal((31, 21, 0), _host.Host.Painter.Picture.Vertices[2].Position);
    }

    [Fact]
    public void What_is_seen_follows_its_vertices()
    {
        var renderer = new MeshRenderer { Mesh = _mesh };
        _host.Root.Add("thing", at: (100, 0), renderer);
        _host.Frame();
        Assert.False(renderer.IsVisible);

        // The vertex is written in place, and the next frame must notice. It moves to 100 - 100 =
        // 0 in the world, which stretches the bounds from there to 101 and into view.
        _mesh.Vertices[0].Position = (-100, 0);
        _host.Frame();
        Assert.True(renderer.IsVisible);
        Assert.Equal(Bounds.Between((0, 0), (101, 1)), renderer.WorldBounds);
    }

    [Fact]
    public void Normals_point_to_the_viewer_from_clockwise_triangles()
    {
        _mesh.FindNormals();
        Assert.All(_mesh.Vertices.ToArray(), v => Assert.Equal((0, 0, -1), v.Normal));
    }

    [Fact]
    public void Building_it_anew_in_every_frame_makes_no_garbage()
    {
        _host.Root.Add("thing", new MeshRenderer { Mesh = _mesh });
        Assert.Equal(0, Garbage.Of(() =>
        {
            _mesh.Clear();
            for (var i = 0; i < 400; i++)
                _mesh.Add(new MeshVertex((i, i)));
            _mesh.AddQuad(0, 1, 2, 3);
            _mesh.BeginPart();
            _mesh.AddQuad(4, 5, 6, 7);
            _host.Host.Painter.Draw();
        }));
    }

    private static Mesh Square()
    {
        var mesh = new Mesh();
        // Clockwise as the camera sees it, which the test of normals relies on. Each corner is
        // also its own texture place.
        foreach (var corner in (ReadOnlySpan<Vector2>)[(0, 0), (0, 1), (1, 1), (1, 0)])
            mesh.Add(new MeshVertex(corner, corner));
        mesh.AddQuad(0, 1, 2, 3);
        return mesh;
    }
}
