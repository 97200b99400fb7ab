namespace Playhouse.Books;

/// <summary>
/// Holds the boards of all games that open over pages, one for each kind, and what dims the page below. It stands before the camera
/// of the scene that lies open, as high as its view.
/// </summary>
public sealed class PopupCanvas : Component
{
    /// <summary>Units from the lower to the upper edge of the view.</summary>
    public const float Height = 1536;

    internal Canvas fadeCanvas = null!;
    internal UiGroup fade = null!;

    /// <summary>The frame of scenes that don't fill the screen.</summary>
    internal LayoutRect window = null!;

    internal Maze maze = null!;
    internal MatchGame matchGame = null!;
    internal Pipe pipe = null!;
    internal Jigsaw jigsaw = null!;

    private CameraComponent? _camera;
    private int _cameraPose;

    /// <summary>Adds a layer for a board. It slides in with its scene, and lies in the order that is set for it.</summary>
    public Canvas AddLayer(string name)
    {
        var layer = SceneObject.Add(name).Add(new Canvas { IsInWorld = true });
        layer.SceneObject.Rect.Size = (Height * Screen.Width / Screen.Height, Height);
        return layer;
    }

    /// <summary>Shows itself in front of the camera of an opening scene.</summary>
    internal void Open(CameraComponent camera)
    {
        (_camera, _cameraPose) = (camera, -1);
        fadeCanvas.Camera = camera.renderCamera;
        window.SceneObject.Active = !camera.node!.scene.fullscreen;
        SceneObject.Active = true;
        Follow();
    }

    internal void Close()
    {
        _camera = null;
        fadeCanvas.Camera = null;
        SceneObject.Active = false;
    }

    protected override void OnLateFrame() => Follow();

    /// <summary>Stays where the camera rests, so that the boards slide into its view together with their scene.</summary>
    private void Follow()
    {
        if (_camera.Alive() is not { renderCamera: { } view } camera)
            return;
        var scale = view.Size * 2 * Screen.PixelsPerUnit / Height;
        if (!camera.Transform.ChangedSince(ref _cameraPose) && Transform.Scale.X == scale)
            return;
        Transform.Position = camera.Transform.Position.WithZ(0);
        Transform.Scale = (scale, scale, 1);
    }
}
