namespace Stage;

/// <summary>
/// The base of buttons and whatever else is pressed. While it is pressed or switched off it shows that: by another picture where it has
/// one, and a drawing's part named "face" sinks a little. Without a picture of its own it is pressed anywhere on its rectangle.
/// </summary>
public abstract class UiControl : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private const string FaceName = "face";
    private const float DisabledAlpha = 0.5f;

    private bool _isPressed;
    private bool _isOver;
    private Transform? _sunkFace;
    private Vector3 _sunkBy;

    /// <summary>False grays it out.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowState();
        }
    } = true;

    /// <summary>Shows the states; by itself the image on the same object, or the first below.</summary>
    public Image? Picture { get; set; }

    public Sprite? PressedPicture { get; set; }

    /// <summary>Without one, the whole control fades when it is switched off.</summary>
    public Sprite? DisabledPicture { get; set; }

    /// <summary>How far the face sinks, in pixels.</summary>
    public float PressDepth { get; set; } = 6;

    /// <summary>True while it can be pressed: it and all groups above it are switched on.</summary>
    public bool IsInteractable => IsRunning && Interactable && SceneObject.GetAbove<UiGroup>()?.IsInteractable != false;

    public bool IsPressed => _isPressed && _isOver;

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        _isPressed = _isOver = IsInteractable;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer) => Release();

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        _isOver = true;
        ShowState();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        _isOver = false;
        ShowState();
    }

    internal override void Enter()
    {
        if (Transform is LayoutRect && SceneObject.Get<UiElement>() == null && SceneObject.Get<Collider>() == null)
            SceneObject.Add<PointerArea>();
        ShowState();
    }

    internal override void Leave()
    {
        _isPressed = _isOver = false;
        ShowState();
    }

    /// <summary>The press is over, or has become something else.</summary>
    internal void Release()
    {
        _isPressed = false;
        ShowState();
    }

    internal void ShowState()
    {
        if (!IsAttached || !IsAwake)
            return;
        var isOff = IsRunning && !IsInteractable;
        var picture = Picture ?? SceneObject.GetBelow<Image>(Search.All);
        picture.Alive()?.Show(isOff ? DisabledPicture : IsPressed ? PressedPicture : null);
        Fade(isOff && DisabledPicture == null ? DisabledAlpha : 1);
        SinkFace(IsPressed);
    }

    /// <summary>With all that it is made of: pictures, texts, figures.</summary>
    private void Fade(float alpha)
    {
        var group = SceneObject.Get<UiGroup>();
        if (group == null && alpha == 1)
            return;
        group ??= SceneObject.Add<UiGroup>();
        group.ControlAlpha = alpha;
    }

    private void SinkFace(bool isDown)
    {
        if (isDown == (_sunkFace != null))
            return;
        if (isDown)
        {
            _sunkFace = SceneObject.Find(FaceName)?.Transform;
            if (_sunkFace?.Parent == null)
                return;
            // The face may be part of a figure with a scale of its own.
            _sunkBy = _sunkFace.Parent.DirectionToLocal(Transform.DirectionToWorld(Vector3.Down * PressDepth));
            _sunkFace.LocalPosition += _sunkBy;
            return;
        }
        if (_sunkFace.Alive() is { } face)
            face.LocalPosition -= _sunkBy;
        _sunkFace = null;
    }
}
