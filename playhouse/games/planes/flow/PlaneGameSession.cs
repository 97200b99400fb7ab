using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Planes;

/// <summary>One flight: brings a hangar to where it begins and ends, and knows whether it earns a sticker.</summary>
public sealed class PlaneGameSession : SoleComponent<PlaneGameSession>
{
    internal HangarManager? _hangarManager;

    /// <summary>
    /// Has no effect: the hangar is there at once. <see cref="PlaneGarageController"/> opens its gate for the start, and
    /// <see cref="PlaneLandingController"/> after a landing.
    /// </summary>
    internal float _hangarActivationDelay = 7.5f;

    /// <summary>The stickers that landings earn, in their order.</summary>
    internal Template[] _freeStickers = [];

    private PlaneBehaviour? _plane;
    private SceneObject? _currentHangar;

    /// <summary>How many stickers the child has earned. Limited here, as a damaged file may hold any number.</summary>
    internal static int EarnedStickers =>
        Math.Clamp(UserPreferences.Instance.EarnedStickersAmout, 0, ConstantsPlanes.MaxEarnedStickersAmount);

    protected override void OnWake()
    {
        Publish();
        Touches.MultiTouch = true;
    }

    protected override void OnStart()
    {
        _plane = PlaneData.instance?.currentPlaneBehaviour;
        ListenUntilDestroyed(_plane?.FlightStatusChanged, PlaceHangar);
        _currentHangar = _hangarManager?.CreateHangar(0, 0, 0);
    }

    public SceneObject? GetCurrentHangar() => _currentHangar.Alive();

    public bool CanGiveFreeSticker() =>
        EarnedStickers < ConstantsPlanes.MaxEarnedStickersAmount
        && ConstantsPlanes.TrackForSticker.Contains(UserPreferences.Instance.TrackCounter);

    /// <summary>The sticker that was earned last.</summary>
    public Template GetFreeSticker() => _freeStickers[EarnedStickers - 1];

    public void GoVehicleSelectionScene() => Signals.Get<SelectionSceneLoadSignal>().Dispatch();

    /// <summary>Places the hangar ahead of the plane that has touched down.</summary>
    private void PlaceHangar()
    {
        if (!_plane!.FlightStatus)
            _currentHangar = _hangarManager?.CreateHangar(_plane, ConstantsPlanes.roadNewPositionY, _hangarActivationDelay);
    }
}
