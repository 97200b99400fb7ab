using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The cameras that are on, in the order in which they draw.</summary>
internal sealed class CameraList
{
    private readonly List<Camera> _cameras = [];

    // While a scene wakes, none of its cameras is on the list yet.
    public Camera? Main => MainOf(InOrder) ?? (Host.Current.Lifecycle.IsInHook ? MainOf(Coming()) : null);

    public ReadOnlySpan<Camera> InOrder
    {
        get
        {
            Sort();
            return CollectionsMarshal.AsSpan(_cameras);
        }
    }

    /// <summary>The cameras that are seen at a point of the picture: a filled background hides those below it.</summary>
    public ReadOnlySpan<Camera> SeenAt(Vector2 screen)
    {
        var cameras = InOrder;
        var first = cameras.Length - 1;
        while (first > 0 && !(cameras[first].Background is { A: >= 1 } && cameras[first].ShowsAt(screen)))
            first--;
        return cameras[Math.Max(first, 0)..];
    }

    public void Add(Camera camera) => _cameras.Add(camera);

    public void Remove(Camera camera) => _cameras.Remove(camera);

    private static Camera? MainOf(ReadOnlySpan<Camera> cameras)
    {
        foreach (var camera in cameras)
            if (camera.SceneObject.Tag == "Main")
                return camera;
        foreach (var camera in cameras)
            if (camera.Target == null)
                return camera;
        return null;
    }

    private static Camera[] Coming() =>
        [.. Scenes.FindAll<Camera>().Where(c => c.Enabled && c.SceneObject.ActiveInTree).OrderBy(c => c.Depth)];

    // Few, mostly in order, and equal depths must stay in the order in which the cameras came.
    private void Sort()
    {
        for (var i = 1; i < _cameras.Count; i++)
            for (var at = i; at > 0 && _cameras[at - 1].Depth > _cameras[at].Depth; at--)
                (_cameras[at - 1], _cameras[at]) = (_cameras[at], _cameras[at - 1]);
    }
}
