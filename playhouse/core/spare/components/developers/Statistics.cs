using System.Globalization;

namespace Playhouse.Core;

/// <summary>Shows over everything how many frames a second there are, and how much the meshes of all scenes hold.</summary>
public sealed class Statistics : Component
{
    internal bool Show_Stats;
    internal bool Show_FPS;
    internal bool Show_Tris;
    internal bool Show_Verts;
    internal float updateInterval = 0.5f;

    private readonly Label[] _lines = new Label[3];
    private float accum;
    private int frames;
    private float timeleft;
    private float fps;
    private int verts;
    private int tris;

    protected override void OnEnable()
    {
        // Below the frame time, where both are on.
        for (var i = 0; i < _lines.Length; i++)
            _lines[i] = DeveloperOverlay.AddLabel((80, 80 + i * 30), 24, Color.Black);
    }

    protected override void OnStart() => timeleft = updateInterval;

    protected override void OnFrame()
    {
        // While the game stands still there is nothing to measure.
        if (Clock.FrameTime > 0)
            Measure();
        Show(_lines[0], Show_FPS, fps, "#,##  FPS1");
        Show(_lines[1], Show_Tris, tris, "#,##0 TRIS");
        Show(_lines[2], Show_Verts, verts, "#,##0 verts");
    }

    protected override void OnDisable()
    {
        foreach (var line in _lines)
            line.SceneObject.Destroy();
    }

    private void Measure()
    {
        timeleft -= Clock.FrameTime;
        accum += Clock.Scale / Clock.FrameTime;
        frames++;
        if (timeleft > 0)
            return;
        fps = accum / frames;
        accum = 0;
        frames = 0;
        timeleft = updateInterval;
        (verts, tris) = (0, 0);
        for (var i = 0; i < Scenes.Present.Count; i++)
            Count(Scenes.Present[i].Root, times: 1);
        Count(Scenes.Permanent.Root, times: 1);
    }

    /// <summary>A mesh weighs more the deeper it lies: it counts for its object and again for each one above.</summary>
    private void Count(SceneObject parent, int times)
    {
        var children = parent.Transform.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i].SceneObject;
            if (!child.Active)
                continue;
            if (child.Get<MeshRenderer>()?.Mesh is { } mesh)
            {
                verts += mesh.VertexCount * times;
                tris += mesh.TriangleCount * times;
            }
            Count(child, times + 1);
        }
    }

    private void Show(Label line, bool isShown, float value, string pattern)
    {
        Span<char> text = stackalloc char[32];
        value.TryFormat(text, out var length, pattern, CultureInfo.InvariantCulture);
        line.SetText(Show_Stats && isShown ? text[..length] : "");
    }
}
