using ScreenOrientation = Playhouse.Books.ScreenOrientationManager.ScreenOrientation;

namespace Playhouse.Books;

/// <summary>Keeps its node at one side of the screen, where that has another shape than the 16:9 for which books are made.</summary>
public sealed class AnchorComponent : BaseComponent
{
    /// <summary>Half the length of a page, in units.</summary>
    private const float HalfLength = 26;

    /// <summary>"left", "right", "top" or "bottom"; without one of them the node stays where it is.</summary>
    internal string side = "";

    /// <summary>The share of the side's shift by which the node moves.</summary>
    internal float zoom;

    private ScreenOrientationManager Orientations => node!.scene.Orientations;

    /// <summary>The part of the screen that nothing hides, in pixels.</summary>
    public static Rect GetSafeArea() => Screen.SafeArea;

    /// <summary>How much farther out than on a page the short sides of an area lie, in units; negative where they lie nearer.</summary>
    public static float SpareLength(Rect area)
    {
        var aspect = MathF.Max(area.Width, area.Height) / MathF.Min(area.Width, area.Height);
        return HalfLength * (aspect * 9 / 16 - 1);
    }

    public override void Initialize(Table data)
    {
        side = data.Get("side", "");
        zoom = data.GetFloat("zoom", 0);
    }

    public override void Reset()
    {
        if (node!.scene.sceneCamera is { } camera)
            UpdatePosition(camera.screenOrientation);
    }

    protected override void OnEnable()
    {
        Orientations.onOrientationChange += UpdatePosition;
        UpdatePosition(Orientations.Orientation);
    }

    protected override void OnDisable() => Orientations.onOrientationChange -= UpdatePosition;

    /// <summary>Goes to its place for an orientation.</summary>
    public void UpdatePosition(ScreenOrientation orientation) => UpdatePosition(orientation, GetSafeArea());

    internal void UpdatePosition(ScreenOrientation orientation, Rect area)
    {
        if (side == "" || zoom == 0)
            return;
        Vector3 outward = (side, orientation == ScreenOrientation.Landscape) switch
        {
            ("left", true) => Vector3.Left,
            ("right", true) => Vector3.Right,
            ("top", false) => Vector3.Up,
            ("bottom", false) => Vector3.Down,
            _ => Vector3.Zero,
        };
        Transform.LocalPosition = node!.data.Get("position", Vector3.Zero);
        Transform.Position += outward * (SpareLength(area) * Transform.Parent!.WorldScale.X * zoom);
    }
}
