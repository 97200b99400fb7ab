namespace Stage;

/// <summary>
/// The top of a tree of interface elements, which it draws as one thing. By itself it lies over everything; with a camera it
/// fills that camera's view and takes its place among the sprites; in the world it stands like a sign, 100 pixels a unit.
/// Below another canvas it only groups. Things that move between a canvas and the world keep their place only if it has a camera
/// or stands in the world.
/// </summary>
public sealed class Canvas : SortingGroup
{
    private NearestAncestor<Canvas> _above;

    /// <summary>The camera whose view it fills, standing at its own depth; no other camera sees it.</summary>
    public Camera? Camera
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>It keeps the place and size that its scene gives it.</summary>
    public bool IsInWorld
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>How many of its own units the picture is high; all that lies on it is scaled accordingly.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = Screen.Height;

    internal override bool IsOverlay => !IsInWorld && Camera.Alive() == null;

    internal override Camera? OnlyCamera => IsInWorld ? null : Camera.Alive();

    /// <summary>The outermost canvas above it, or itself.</summary>
    public Canvas Root => _above.From(SceneObject.Parent)?.Root ?? this;

    // Asked while the tree changes, so not kept.
    private bool IsNested => SceneObject.Parent?.GetAbove<Canvas>() != null;

    /// <summary>Does inside this call what waits for the next picture: all canvases are fitted, and their layouts arranged.</summary>
    public static void ArrangeAll() => Host.Current.Ui.FitCanvases();

    /// <summary>Follows its camera and its height.</summary>
    internal void Fit()
    {
        var rect = SceneObject.Rect;
        if (IsNested)
        {
            rect.LetGo();
        }
        else if (IsInWorld)
        {
            rect.LetGo();
            if (rect.Scale == Vector3.One)
                rect.Scale = new Vector3(1 / Screen.PixelsPerUnit, 1 / Screen.PixelsPerUnit, 1);
        }
        else if (Camera.Alive() is { } camera)
        {
            var center = camera.ToWorld(camera.Area.Center, Transform.Position.Z);
            var half = camera.HalfSizeAt(camera.ToViewport(center).Z).Y;
            rect.Hold((Height * camera.Aspect, Height), center, camera.Transform.Rotation, half * 2 / Height);
        }
        else
        {
            rect.Hold((Height * Screen.Width / Screen.Height, Height), Screen.All.Center, Quaternion.Identity, Screen.Height / Height);
        }
    }

    internal override void OnAdded() => Refresh();

    internal override void Enter()
    {
        base.Enter();
        SceneObject.Host.Ui.Canvases.Add(this);
        Fit();
    }

    internal override void Leave()
    {
        base.Leave();
        SceneObject.Host.Ui.Canvases.Remove(this);
    }

    private void Refresh()
    {
        if (!IsAttached)
            return;
        // Where it is drawn may change, and what lies below looks for it anew.
        SceneObject.Host.TreeVersion++;
        Fit();
    }
}
