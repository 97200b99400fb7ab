/*
 * Switches the eye tracking of its base class on and off with the drags of the dressing room and
 * of the menu. A drag's start measures the pupils' reach and enables watching, its moves call
 * Watch, and its end disables it. MovingThing names what to look at, and depends on the fields
 * that OnStart sets.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's pupils follow an element or a cloth that a finger carries.</summary>
public sealed class HeroWatchingEyes : ClothEyeTracker
{
    /// <summary>How far a pupil goes to the sides while the raccoon has its full size.</summary>
    internal float _defaultSemiMajorAxisDistance = 0.275f;

    private MSScenesManager _scenesManager = null!;
    private DressingEvents _dressingEvents = null!;
    private MenuEvents _menuEvents = null!;

    /// <summary>
    /// Null in the dressing room while no cloth is being moved; in all other rooms the menu's
    /// selected element is taken.
    /// </summary>
    protected override Transform? MovingThing =>
        _scenesManager.CurrentSceneName == SceneName.Dressing ? _dressingEvents.currentMovingCloth?.Transform : _menuEvents.selectedElement;

    protected override void OnStart()
    {
        base.OnStart();
        _scenesManager = MSScenesManager.instance!;
        _dressingEvents = DressingEvents.instance!;
        _menuEvents = MenuEvents.instance!;
        ListenUntilDestroyed(_dressingEvents.MoveDragStart, EnableWatching);
        ListenUntilDestroyed(_dressingEvents.Move, Watch);
        ListenUntilDestroyed(_dressingEvents.MoveDragEnd, DisableWatching);
        ListenUntilDestroyed(_menuEvents.ElementDragStart, EnableWatching);
        ListenUntilDestroyed(_menuEvents.ElementDrag, Watch);
        ListenUntilDestroyed(_menuEvents.ElementDragEnd, DisableWatching);
        // A room change also ends the watching, so it does not depend on the drag's end being
        // raised.
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, DisableWatching);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            InitializeWatchingEyesComponents();
    }

    /// <summary>
    /// Follows the raccoon's present height scale: at 0.5 the pupils go 0.275 * 0.5 = 0.1375 to the
    /// sides.
    /// </summary>
    public void CalculateEllipsoidAxisDistances() => _semiMajorAxisDistance = _defaultSemiMajorAxisDistance * Transform.Scale.Y;

    public override void EnableWatching()
    {
        // Measured before the base class starts, as the raccoon's scale may have changed since the
        // last drag.
        CalculateEllipsoidAxisDistances();
        base.EnableWatching();
    }
}
