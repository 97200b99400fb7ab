using Playhouse.Books.FlipBook;
using Playhouse.Gameplay;
using ScreenOrientation = Playhouse.Books.ScreenOrientationManager.ScreenOrientation;

namespace Playhouse.Books;

/// <summary>The view of its scene.</summary>
public sealed partial class CameraComponent : BaseComponent
{
    /// <summary>Half the height of a page, in units.</summary>
    private const float DEFAULT_ZOOM = 14.5f;

    /// <summary>Half the height of a view that opens over a page in a window, with room for the frame.</summary>
    private const float POPUP_ZOOM = 17.5f;

    private const float HUD_POPUP_ZOOM = 15.8f;

    private const string ZoomTag = "zoom-animate";

    /// <summary>Null until its record is read, and where the camera over the table shows its scene.</summary>
    internal Camera? renderCamera;

    /// <summary>How the scene wants the book to be held.</summary>
    internal ScreenOrientation screenOrientation;

    internal ScreenOrientation defaultScreenOrientation;
    internal PhysicsRaycaster2D? raycaster;
    internal float zoom = -1;
    internal float initialZoom = 1;
    internal Color backgroundColor;
    internal bool isOrthographic = true;

    /// <summary>A finger that came down on this HUD is still there.</summary>
    internal bool isTouchDown;

    /// <summary>A larger one shows more.</summary>
    public float Zoom
    {
        get => zoom;
        set
        {
            if (zoom == value)
                return;
            zoom = value;
            UpdateZoom(animated: false);
        }
    }

    private ScreenOrientationManager Orientations => node!.scene.Orientations;

    /// <summary>What shows its scene: its own camera, or the one over the table.</summary>
    internal Camera? ShownBy => renderCamera ?? OverTable?.rayCamera;

    /// <summary>What it steers instead of a camera of its own; null for most scenes.</summary>
    internal CameraControl? OverTable => isOrthographic || renderCamera != null ? null : node!.player.flipBook?.cameraControl;

    private bool IsOfHud => SceneType is Scene.Type.HUD or Scene.Type.HUDPopup;

    /// <summary>Half the height of what it shows at a zoom of 1.</summary>
    private float UsualSize => SceneType switch
    {
        Scene.Type.Popup when !IsFullscreen => POPUP_ZOOM,
        Scene.Type.HUDPopup => HUD_POPUP_ZOOM,
        _ => DEFAULT_ZOOM,
    };

    public override void Initialize(Table data)
    {
        initialZoom = data.GetFloat("zoom", 1);
        backgroundColor = data.GetColor32("background", new Color32(0, 0, 0), 1);
        isOrthographic = data.Get("projection", "orthographic") == "orthographic";
        if (OverTable != null || (node!.project.WaitsForSheet && SceneType != Scene.Type.HUD))
            return;
        renderCamera = new Camera
        {
            IsPerspective = !isOrthographic,
            FieldOfView = 45,
            Background = IsOfHud || SceneType == Scene.Type.Popup ? null : backgroundColor,
            Depth = SceneType switch
            {
                Scene.Type.HUD => 5,
                Scene.Type.Popup => 7,
                Scene.Type.HUDPopup => 8,
                _ => 1,
            },
            Layers = 1 << node!.scene.ObjectLayer,
        };
        raycaster = new PhysicsRaycaster2D { scene = node!.scene };
        SceneObject.Add("_Camera", renderCamera, raycaster);
        screenOrientation = defaultScreenOrientation = data.Get("orientation", "landscape") switch
        {
            "landscape" => ScreenOrientation.Landscape,
            "portrait" => ScreenOrientation.Portrait,
            _ => ScreenOrientation.Unknown,
        };
    }

    public override void Reset()
    {
        OverTable?.rayCamera.Background = backgroundColor;
        zoom = initialZoom;
        screenOrientation = defaultScreenOrientation;
        if (!IsOfHud)
            Orientations.Orientation = screenOrientation;
        UpdateZoom(animated: false);
        isTouchDown = false;
    }

    protected override void OnEnable()
    {
        Orientations.onOrientationChange += OnOrientationChange;
        if (screenOrientation != Orientations.Orientation)
            UpdateZoom(animated: false);
    }

    protected override void OnDisable() => Orientations.onOrientationChange -= OnOrientationChange;

    protected override void OnDestroy() => TweenUI.Stop(this);

    /// <summary>Shows what <see cref="Zoom"/> and the orientation ask for.</summary>
    public void UpdateZoom(bool animated)
    {
        var size = zoom * UsualSize;
        if (renderCamera == null || size <= 0)
            return;
        // As wide as it would be high.
        if (Orientations.Orientation == ScreenOrientation.Portrait)
            size *= (float)Screen.Width / Screen.Height;
        TweenUI.Stop(this, ZoomTag);
        if (animated)
            TweenUI.Value(0.5f).From(renderCamera.Size).To(size).OnUpdate(now => renderCamera.Size = now)
                .Ease(TweenUI.EaseType.easeInOutQuad).Tags(ZoomTag).Start(this);
        else
            renderCamera.Size = size;
    }

    /// <summary>The camera over the table goes where its node is.</summary>
    public void UpdatePosition()
    {
        if (OverTable is not { } view)
            return;
        view.targetPosition = Transform.Position;
        view.targetRotation = Transform.Rotation;
    }

    private void OnOrientationChange(ScreenOrientation orientation) => UpdateZoom(SceneObject.ActiveInTree);
}
