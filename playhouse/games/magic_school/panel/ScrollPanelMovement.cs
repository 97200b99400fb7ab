namespace Playhouse.Games.MagicSchool;

/// <summary>Moves the panel, on whose root it sits. Open, all of it is seen; closed, only its handle; hidden, nothing.</summary>
internal sealed class ScrollPanelMovement : Component
{
    private const float SlideSeconds = 0.3f;
    private const float HiddenBelow = 20;

    internal ScrollMenuDragManager _strip = null!;

    /// <summary>How far the panel goes down when it is closed.</summary>
    internal float _showHideDistanceY = 3.3f;
    internal float _startPositionYOrthographic = -4.8f;
    internal float _startPositionYPerspective = -4.2f;

    internal SceneObject _handle = null!;

    /// <summary>Points down as the scene begins, where a touch would send an open panel.</summary>
    internal Transform _handleArrow = null!;
    internal readonly SceneEvent ScrollMenuOpen = new();
    internal readonly SceneEvent ScrollMenuClose = new();

    /// <summary>The height of the open panel.</summary>
    private float _startPositionY;
    private Tween? _slide;

    /// <summary>The panel is closed or hidden.</summary>
    public bool IsAtDownPosition
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            FlipHandleArrow();
        }
    }

    private float ClosedPositionY => _startPositionY - _showHideDistanceY;

    public void DefineStartPosition() =>
        _startPositionY = MSMainCamera.instance!.camera.IsPerspective ? _startPositionYPerspective : _startPositionYOrthographic;

    /// <summary>Closes an open panel, opens any other.</summary>
    public void Toggle()
    {
        _strip.canDrag = false;
        if (IsAtDownPosition)
        {
            Open();
            return;
        }
        ScrollMenuClose.Raise();
        Close();
    }

    /// <summary>Raises no <see cref="ScrollMenuClose"/>: the panel only makes way for something else.</summary>
    public void Close()
    {
        Lock();
        Slide(ClosedPositionY, SlideSeconds, Ease.InOutSine, null);
    }

    public void Hide(bool canHide, float time) => Slide(canHide ? _startPositionY - HiddenBelow : _startPositionY, time, Ease.Linear, () =>
    {
        IsAtDownPosition = canHide;
        _strip.canDrag = !canHide;
    });

    public void CloseAtOnce()
    {
        SetStartPositionY(isShown: false);
        Lock();
    }

    public void SetStartPositionY(bool isShown)
    {
        _slide?.Kill();
        Transform.LocalPosition = Transform.LocalPosition.WithY(isShown ? _startPositionY : ClosedPositionY);
    }

    public void FlipHandleArrow() => _handleArrow.Scale = Vector3.Scale(_handleArrow.Scale, (1, -1, 1));

    private void Open()
    {
        ScrollMenuOpen.Raise();
        IsAtDownPosition = false;
        Slide(_startPositionY, SlideSeconds, Ease.InOutSine, _strip.Unlock);
    }

    private void Lock()
    {
        IsAtDownPosition = true;
        _strip.Lock();
    }

    private void Slide(float y, float seconds, Ease ease, Action? arrived)
    {
        _slide?.Kill();
        _slide = Transform.MoveLocalYTo(y, seconds).Ease(ease).OnDone(arrived);
    }
}
