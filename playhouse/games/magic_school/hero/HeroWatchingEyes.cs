namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's pupils follow an element or a cloth that a finger carries.</summary>
public sealed class HeroWatchingEyes : ClothEyeTracker
{
    /// <summary>How far a pupil goes to the sides while the raccoon has its full size.</summary>
    internal float _defaultSemiMajorAxisDistance = 0.275f;

    private MSScenesManager _scenesManager = null!;
    private DressingEvents _dressingEvents = null!;
    private MenuEvents _menuEvents = null!;

    protected override Transform? MovingThing =>
        _scenesManager.CurrentSceneName == SceneName.Dressing ? _dressingEvents.currentMovingCloth?.Transform : _menuEvents.selectedElement;

    protected override void OnStart()
    {
        base.OnStart();
        _scenesManager = MSScenesManager.instance!;
        _dressingEvents = DressingEvents.instance!;
        _menuEvents = MenuEvents.instance!;
        _dressingEvents.MoveDragStart.Add(EnableWatching);
        _dressingEvents.Move.Add(Watch);
        _dressingEvents.MoveDragEnd.Add(DisableWatching);
        _menuEvents.ElementDragStart.Add(EnableWatching);
        _menuEvents.ElementDrag.Add(Watch);
        _menuEvents.ElementDragEnd.Add(DisableWatching);
        _scenesManager.LoadSceneCompleted.Add(DisableWatching);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            InitializeWatchingEyesComponents();
    }

    protected override void OnDestroy()
    {
        _dressingEvents?.MoveDragStart.Remove(EnableWatching);
        _dressingEvents?.Move.Remove(Watch);
        _dressingEvents?.MoveDragEnd.Remove(DisableWatching);
        _menuEvents?.ElementDragStart.Remove(EnableWatching);
        _menuEvents?.ElementDrag.Remove(Watch);
        _menuEvents?.ElementDragEnd.Remove(DisableWatching);
        _scenesManager?.LoadSceneCompleted.Remove(DisableWatching);
    }

    public void CalculateEllipsoidAxisDistances() => _semiMajorAxisDistance = _defaultSemiMajorAxisDistance * Transform.Scale.Y;

    public override void EnableWatching()
    {
        CalculateEllipsoidAxisDistances();
        base.EnableWatching();
    }
}
