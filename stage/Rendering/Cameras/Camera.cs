namespace Stage;

/// <summary>
/// Looks at the world: straight on, with a half height of 5.4 units, one unit 100 pixels, unless a scene says otherwise; or in
/// perspective, where far things are small and what lies behind the camera isn't seen.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>What is nearer than this isn't seen in perspective, in units.</summary>
    public const float Nearest = 0.1f;

    /// <summary>
    /// Found at no cost: of the enabled cameras the first tagged "Main", or else the one that draws first. Also while its scene wakes.
    /// </summary>
    public static Camera? Main => Host.Current.Painter.Cameras.Main;

    /// <summary>Half the height of what it sees, in units. In perspective <see cref="FieldOfView"/> counts instead.</summary>
    public float Size { get; set; } = 5.4f;

    /// <summary>It needs a place before the scene: from z -10 the plane z = 0 looks as it does straight on.</summary>
    public bool IsPerspective { get; set; }

    /// <summary>In perspective, the angle between the lower and the upper edge of what it sees, in degrees.</summary>
    public float FieldOfView { get; set; } = 56.74f;

    /// <summary>
    /// In perspective: what it draws is hidden by nearer things whose <see cref="Material.WritesDepth"/>. The order of drawing stays, so
    /// those must come first.
    /// </summary>
    public bool HasDepth { get; set; }

    /// <summary>Cameras of a higher depth draw over those of a lower one.</summary>
    public float Depth { get; set; }

    /// <summary>The object layers that it sees.</summary>
    public int Layers { get; set; } = ObjectLayers.Everything;

    /// <summary>Fills its area first; null leaves what other cameras drew there.</summary>
    public Color? Background { get; set; }

    /// <summary>Its part of the picture, in pixels from the lower left.</summary>
    public Rect Area { get; set; } = Screen.All;

    /// <summary>
    /// The off-screen picture that it draws into, once a frame, instead of the screen. It fills that as it would fill the screen.
    /// </summary>
    public Texture? Target
    {
        get;
        set => field = value?.ForCameras();
    }

    /// <summary>Its width for each unit of height.</summary>
    public float Aspect =>
        Area.Width / Area.Height * (Target == null ? 1 : (float)Target.Width * Screen.Height / (Target.Height * Screen.Width));

    /// <summary>Half the width of what it sees straight on, in units.</summary>
    public float HalfWidth => Size * Aspect;

    /// <summary>Half the width and height of what it sees this far away.</summary>
    public Vector2 HalfSizeAt(float distance)
    {
        var height = IsPerspective ? MathF.Tan(FieldOfView * Calc.ToRadians / 2) * distance : Size;
        return new Vector2(height * Aspect, height);
    }

    /// <summary>
    /// Draws once, now, even while it is off: a photo. The picture is clear where nothing is drawn, whatever it held before.
    /// </summary>
    public void DrawInto(Texture picture)
    {
        var usual = Target;
        Target = picture;
        try
        {
            SceneObject.Host.Painter.DrawNow(this);
        }
        finally
        {
            Target = usual;
            SceneObject.Host.Ui.FitCanvases();
        }
    }

    /// <summary>The point of the world at this z that is seen at a point of the picture.</summary>
    public Vector3 ToWorld(Vector2 screen, float z = 0) => RayThrough(screen).AtDepth(z);

    /// <summary>Where a point of the world is seen, in pixels of the picture.</summary>
    public Vector2 ToScreen(Vector3 world) => Area.PointAt(ToViewport(world));

    /// <summary>
    /// Where a point of the world is seen, in shares of the camera's area from its lower left; z is the distance from the camera.
    /// </summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var way = world - Transform.Position;
        var distance = Vector3.Dot(way, Transform.Forward);
        // What lies behind the camera is far off on its own side.
        var half = HalfSizeAt(MathF.Max(distance, Nearest));
        return new Vector3(
            Vector3.Dot(way, Transform.Right) / (half.X * 2) + 0.5f,
            Vector3.Dot(way, Transform.Up) / (half.Y * 2) + 0.5f,
            distance);
    }

    /// <summary>The point of the world at such a place: the other way round from <see cref="ToViewport"/>.</summary>
    public Vector3 FromViewport(Vector3 view)
    {
        var half = HalfSizeAt(view.Z);
        return Transform.Position
            + Transform.Right * ((view.X - 0.5f) * half.X * 2)
            + Transform.Up * ((view.Y - 0.5f) * half.Y * 2)
            + Transform.Forward * view.Z;
    }

    /// <summary>The line from the camera into the world through a point of the picture.</summary>
    public Ray RayThrough(Vector2 screen)
    {
        var share = new Vector3((screen.X - Area.X) / Area.Width, (screen.Y - Area.Y) / Area.Height);
        return IsPerspective
            ? new Ray(Transform.Position, (FromViewport(share.WithZ(1)) - Transform.Position).Normalized)
            : new Ray(FromViewport(share), Transform.Forward);
    }

    /// <summary>It has shown the player something.</summary>
    internal bool HasDrawn { get; set; }

    internal CameraProjection View => IsPerspective
        ? CameraProjection.Perspective(Transform.Position, Transform.Right, Transform.Up, Transform.Forward, HalfSizeAt(1), Area)
        : CameraProjection.Orthographic(Transform.Position, Transform.Right, Transform.Up, new Vector2(HalfWidth, Size), Area);

    /// <summary>False for what lies behind it in perspective; straight on, everything lies before it.</summary>
    internal bool IsBefore(Vector3 point) =>
        !IsPerspective || Vector3.Dot(point - Transform.Position, Transform.Forward) >= Nearest;

    /// <summary>Whether a finger at this point of the screen touches what it shows.</summary>
    internal bool ShowsAt(Vector2 screen) => Target == null && Area.Contains(screen);

    internal override void Enter() => SceneObject.Host.Painter.Cameras.Add(this);

    internal override void Leave() => SceneObject.Host.Painter.Cameras.Remove(this);
}
