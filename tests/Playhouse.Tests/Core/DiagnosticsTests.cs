/*
 * Checks two on-screen displays, one for the frame time and one for frame rate, triangles and
 * vertices. The tests run frames on the host, read the text of the labels found in the scenes, and
 * make sure that a settled display allocates no memory.
 */
namespace Playhouse.Tests.Core;

public sealed class DiagnosticsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_frame_time_is_shown_while_its_component_is_on_and_makes_no_garbage()
    {
        var display = _host.Root.Add(new FPSDisplayq());
        // Four seconds of equal frames of 0.02 let the display settle on 20 ms, which is 1 / 0.02
        // = 50 frames a second. The allocation check comes after this, so that first-time work is
        // not counted.
        for (var i = 0; i < 200; i++)
            _host.Host.Frame(0.02f);
        Assert.Equal(["20.0 ms (50 fps)"], Shown);
        Assert.Equal(0, Garbage.Of(() => _host.Host.Frame(0.02f)));

        display.Enabled = false;
        _host.Frame();
        Assert.Empty(Shown);
    }

    [Fact]
    public void Statistics_count_frames_and_the_meshes_of_all_scenes_also_after_a_pause_of_the_game()
    {
        var square = new Mesh();
        foreach (var corner in (Vector3[])[(0, 0), (0, 1), (1, 1), (1, 0)])
            square.Add(new MeshVertex(corner, default));
        // Each square has 4 vertices and 2 triangles. Counted three times, for Box, for Lid within
        // Box and for Lid itself, this gives 12 and 6. The inactive Hidden adds nothing.
        square.AddQuad(0, 1, 2, 3);
        var lid = new SceneObject("Lid", new MeshRenderer { Mesh = square });
        _host.Root.Add("Box", new MeshRenderer { Mesh = square }, lid,
            new SceneObject("Hidden", new MeshRenderer { Mesh = square }) { Active = false });
        var statistics = _host.Root.Add(new Statistics { Show_Stats = true, Show_FPS = true, Show_Tris = true, Show_Verts = true });

        Scenes.Register<EmptyScene>("other");
        var load = Scenes.LoadAdditive("other");
        _host.Frame();
        // The meshes now lie outside the active scene, so a count limited to that scene would miss
        // them.
        Scenes.Active = load.Scene!;

        // A second of stopped game time must not spoil the frame rate, which has to read 60 again
        // after one normal second.
        Clock.Scale = 0;
        _host.Play(1);
        Clock.Scale = 1;
        _host.Play(1);
        // The lid counts for itself and for its box.
        Assert.Equal(["60  FPS1", "6 TRIS", "12 verts"], Shown);
        Assert.Equal(0, Garbage.Of(() => _host.Play(1)));

        statistics.Show_Tris = false;
        _host.Frame();
        Assert.Equal(["60  FPS1", "12 verts"], Shown);
    }

    /// <summary>
    /// Empty labels are left out, so a line that is switched off disappears from the result.
    /// </summary>
    private static IEnumerable<string> Shown => Scenes.FindAll<Label>().Select(label => label.Text).Where(text => text != "");
}
