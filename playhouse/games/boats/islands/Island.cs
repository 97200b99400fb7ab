using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>
/// An island on which a child plays. It lies small on the horizon until it is opened: behind a veil it comes near, and the boat lies
/// beside it.
/// </summary>
public sealed partial class Island : Component
{
    /// <summary>Its size on the horizon.</summary>
    internal float _farScale = 0.5f;

    /// <summary>The way from one unit below the middle of the picture to where it lies when it is open.</summary>
    internal Vector3 _onOpenOffset = (0, 0.5f, 0);

    // Where the camera and the boat are while it is open.
    internal Transform _cameraPosition = null!;
    internal Transform _boatPosition = null!;

    /// <summary>Where the sun or the moon is while it is open.</summary>
    internal Transform? _skyPosition;
    internal IslandRope? _rope;

    /// <summary>While it is open, nothing that is drawn on the sky lies behind it.</summary>
    internal bool _needsClearSky;

    /// <summary>The camera's size goes from the first to the second as it opens.</summary>
    internal float _islandOpenCameraZoomValue = 6.5f;
    internal float _cameraZoomValue = 5;
    internal float _cameraZoomDuration = 0.5f;

    internal readonly SceneEvent onOpen = new();
    internal readonly SceneEvent onClose = new();
    internal readonly SceneEvent onOpenComplete = new();
    internal readonly SceneEvent onCloseComplete = new();

    private const float OpenHeight = -1;

    /// <summary>The greatest distance of a boat that leaves the island: all of that is in sight, and nothing else is there.</summary>
    private const float WayOut = 8.6f;

    /// <summary>A share of the camera's own size, from which it widens as the island closes.</summary>
    private const float NearAtClose = 0.7f;
    private const float CloseZoomSeconds = 0.5f;

    private static readonly Color _veilByDay = Color.Parse("#fff0d6");
    private static readonly Color _veilByNight = Color.Parse("#3a2c75");

    private static readonly PerRun<Island?> _opened = new();

    /// <summary>The island whose veil doesn't hide everything yet.</summary>
    private static readonly PerRun<Island?> _changing = new();
    private static readonly PerRun<SceneEvent> _onOpenAction = new(static () => new());
    private static readonly PerRun<SceneEvent> _onCloseAction = new(static () => new());

    private Collider _collider = null!;
    private Vector3 _initialScale;
    private LinkPositionIsland? _link;
    private Action? _action;

    /// <summary>Any island has just been opened, behind the veil.</summary>
    public static IEventSource<Action> onOpenAction => _onOpenAction.Value;

    /// <summary>Any island has just been closed, behind the veil.</summary>
    public static IEventSource<Action> onCloseAction => _onCloseAction.Value;

    /// <summary>The one that is open.</summary>
    public static Island? opened { get => _opened.Value.Alive(); private set => _opened.Value = value; }

    internal static bool CanClose => opened != null && !IsChanging;

    /// <summary>Where the boat lies at the open island. None at sea.</summary>
    internal static Vector2? Berth => opened is { } island && !IsChanging ? island._boatPosition.Position : null;

    internal static bool IsChanging => _changing.Value.Alive() != null;

    /// <summary>The open sea is seen, and no veil.</summary>
    internal static bool IsSeaSeen => opened == null && !IsChanging;

    /// <summary>An island fills the picture: from behind the veil that opens it until behind the one that closes it.</summary>
    internal static bool IsNear => IsChanging ? opened == null : opened != null;

    private static Color VeilColor =>
        DayNightController.instance is { currentCondition: DayConditions.Night } ? _veilByNight : _veilByDay;

    protected override void OnWake()
    {
        _collider = Get<Collider>()!;
        _initialScale = Transform.Scale;
        Transform.Scale = _farScale * _initialScale;
        _link = Get<LinkPositionIsland>();
    }

    public void Open()
    {
        if (opened != null || IsChanging || Finish.isFinish)
            return;
        opened = this;
        Veil(ComeNear);
    }

    /// <summary>Closes whichever island is open.</summary>
    public static void CloseIsland() => opened?.Close();

    /// <param name="action">Runs once it is closed.</param>
    public void Close(Action action)
    {
        if (!CanClose)
            return;
        _action = action;
        Close();
    }

    public void Close()
    {
        if (!CanClose)
            return;
        opened = null;
        Veil(GoFar);
    }

    private void Veil(Action behindIt)
    {
        _changing.Value = this;
        if (Photograph.instance is { } overlay)
            overlay.Veil(VeilColor, Change);
        else
            Change();

        void Change()
        {
            if (IsGone)
                return;
            _changing.Value = null;
            behindIt();
        }
    }

    private void ComeNear()
    {
        _onOpenAction.Value.Raise();
        _collider.Enabled = false;
        _link?.Enabled = false;
        onOpen.Raise();
        Transform.Position = Transform.Position with { Y = OpenHeight } + _onOpenOffset;
        Transform.Scale = _initialScale;
        if (LinkPositionCamera.Instance is { } camera)
        {
            camera.SetTarget(_cameraPosition.Position);
            camera.ZoomOut(_islandOpenCameraZoomValue, _cameraZoomValue, _cameraZoomDuration);
        }
        Moor();
        onOpenComplete.Raise();
    }

    /// <summary>Puts the boat at its berth, wherever it is.</summary>
    internal void Moor()
    {
        if (BoatDrag.instance is not { } boat)
            return;
        boat.StopBoatMove();
        boat.rigid.Position = _boatPosition.Position;
        _rope?.target = boat.ropePosition;
    }

    private void GoFar()
    {
        _onCloseAction.Value.Raise();
        onClose.Raise();
        Transform.Position -= _onOpenOffset;
        Transform.Scale = _farScale * _initialScale;
        _rope?.target = null;
        SendOff();
        LinkPositionCamera.Instance?.ZoomOut(NearAtClose, CloseZoomSeconds);
        _link?.Enabled = true;
        _collider.Enabled = true;
        var action = _action;
        _action = null;
        action?.Invoke();
        onCloseComplete.Raise();
    }

    private void SendOff()
    {
        if (BoatDrag.instance is not { } boat)
            return;
        var (x, place) = (Transform.Position.X, boat.rigid.Position);
        boat.rigid.Position = place with { X = Calc.Clamp(place.X, x - WayOut, x + WayOut) };
        boat.LinkCamera(fade: false);
    }
}
