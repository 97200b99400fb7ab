namespace Playhouse.Games.Planes;

/// <summary>The places on a plane to which things are fixed, and what flies along with it.</summary>
public sealed class PlaneController : Component
{
    internal FlameAnimationController[] _flames = [];

    /// <summary>The pilot's seat.</summary>
    internal Transform heroPosition = null!;

    /// <summary>Where something takes hold of the plane.</summary>
    internal Transform hookTransform = null!;

    /// <summary>Its children are the places of the birds that follow.</summary>
    internal Transform? anchorPoint;

    /// <summary>The plane's drawing, which may spin and shrink for itself.</summary>
    internal Transform rotatingBody = null!;

    private SceneSortingGroupSetter? _sortingGroup;

    /// <summary>Makes the camera follow what the plane does.</summary>
    public PlaneCameraOperator? cameraOperator { get; private set; }

    /// <summary>The flock that follows the plane.</summary>
    public BirdFlock? currentBirdFlock { get => field.Alive(); set; }

    /// <summary>The bot that flies around the plane.</summary>
    public FollowingBot? currentFollowingBot { get => field.Alive(); set; }

    protected override void OnWake()
    {
        cameraOperator = SceneObject.GetBelow<PlaneCameraOperator>(Search.All);
        _sortingGroup = Get<SceneSortingGroupSetter>();
    }

    public void OnPlanesLoaded() => SetLayerPlanes();

    public void OnOutDoorLoaded() => SetLayerOutdoor();

    public void SetLayerPlanes() => _sortingGroup?.SetLayerPlanes();

    public void SetLayerOutdoor() => _sortingGroup?.SetLayerOutdoor();

    public void KillTweens() => Tweens.Kill(Transform);

    public void InitFlames()
    {
        foreach (var flame in _flames)
            flame.InitFlameManually();
    }

    /// <summary>Stops them, unless the landing gear is out.</summary>
    public void StopFlames()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is { ChassisState: true })
            return;
        foreach (var flame in _flames)
            flame.StopFlame();
    }
}
