using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Pans the hall.</summary>
public sealed class MenuPannedScroll : SoleComponent<MenuPannedScroll>
{
    private const float Border = 0.01f;

    /// <summary>Shares of the hall a second.</summary>
    internal float _scrollStep = 0.3f;
    internal ViewBounds _currentBounds = new(-16, 0, 16, 0);

    private MenuEvents _menuEvents = null!;

    private static Transform CameraTransform => MSMainCamera.instance!.cameraTransform;

    private float Position
    {
        get => Calc.InverseLerp(_currentBounds.minXY.X, _currentBounds.maxXY.X, CameraTransform.Position.X);
        set => CameraTransform.Position =
            CameraTransform.Position.WithX(Calc.Lerp(_currentBounds.minXY.X, _currentBounds.maxXY.X, value));
    }

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _menuEvents = MenuEvents.instance!;
        _menuEvents.ScrollInDirection.Add(TouchButton);
    }

    protected override void OnDestroy() => _menuEvents?.ScrollInDirection.Remove(TouchButton);

    public bool HasReachedLeftBoundBorder() => Position < Border;

    public bool HasReachedRightBoundBorder() => Position > 1 - Border;

    public void TouchButton(bool isRightDirection) =>
        Position += (isRightDirection ? _scrollStep : -_scrollStep) * Clock.FrameTime;
}
