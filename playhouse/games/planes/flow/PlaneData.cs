using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Keeps the chosen plane from its hangar to the sky and back, and makes it ready to be painted or flown.</summary>
public sealed class PlaneData : VehicleData<PlaneData>
{
    public Animator? animator { get; private set; }

    public PlaneController? currentPlaneController { get; private set; }

    public PlaneBehaviour? currentPlaneBehaviour { get; private set; }

    public PlaneManualModeController? currentPlaneManualModeController { get; private set; }

    public PlaneView? currentPlaneView { get; private set; }

    public PlaneTakeoffController? currentPlaneTakeoffController { get; private set; }

    public PlaneLandingController? currentPlaneLandingController { get; private set; }

    public PlaneHitTrigger? currentPlaneHitTrigger { get; private set; }

    public TrailController? currentTrailController { get; private set; }

    public AirVehicleSound? currentPlaneSound { get; private set; }

    /// <summary>The sound of its rotor, or else its call.</summary>
    public AirVehicleSingleSound? currentSinglePlaneSound { get; private set; }

    public Transform? rotatingBody { get; private set; }

    public Transform? planeBodyObject { get; private set; }

    /// <summary>The collider by which the garage feels the painted body.</summary>
    public PolygonCollider? planeBodyCollider { get; set; }

    public bool isFromMiniGame { get; private set; }

    public bool isFromStart { get; private set; } = true;

    public SceneObject? planeInMemory { get => field.Alive(); private set; }

    /// <summary>Whether a chosen plane is on its way. Others can't be chosen meanwhile.</summary>
    internal bool IsClick { get; set; }

    protected override string SelectionScene => ConstantsPlanes.KeyOf(ConstantsPlanes.outdoorScene);

    protected override string RaceScene => ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene);

    /// <summary>Keeps a plane, hidden until a scene shows it.</summary>
    public void SetPlaneInMemory(SceneObject plane)
    {
        plane.MakePermanent();
        planeInMemory = plane;
        currentPlaneController = plane.Get<PlaneController>()!;
        currentPlaneBehaviour = plane.Get<PlaneBehaviour>()!;
        currentPlaneManualModeController = plane.Get<PlaneManualModeController>()!;
        currentPlaneView = plane.Get<PlaneView>()!;
        currentPlaneTakeoffController = plane.Get<PlaneTakeoffController>()!;
        currentTrailController = plane.Get<TrailController>()!;
        currentPlaneLandingController = plane.GetBelow<PlaneLandingController>(Search.All)!;
        currentPlaneHitTrigger = plane.GetBelow<PlaneHitTrigger>(Search.All)!;
        currentPlaneSound = plane.GetBelow<AirVehicleSound>(Search.All)!;
        currentSinglePlaneSound = plane.GetBelow<AirVehicleSingleSound>(Search.All);
        animator = currentPlaneBehaviour.animator;
        rotatingBody = currentPlaneController.rotatingBody;
        planeBodyObject = currentPlaneView.BodySprite.Transform;
        plane.Active = false;
    }

    /// <summary>Resets the plane, and switches all that flies it on or off.</summary>
    /// <param name="isTakeOffEnabled">It waits for the tap that lets it take off.</param>
    public void TogglePlaneComponents(bool newState, bool isTakeOffEnabled)
    {
        if (currentPlaneBehaviour is not { } plane)
            return;
        animator!.Reset();
        animator.Enabled = newState;
        LeavePassengers(plane);
        ResetFlight(plane);
        plane.Enabled = newState;
        currentPlaneManualModeController!.Enabled = newState;
        currentPlaneLandingController!.Enabled = newState;
        currentPlaneSound!.Enabled = newState;
        currentSinglePlaneSound?.Enabled = newState;
        currentPlaneHitTrigger!.Enabled = newState;
        currentPlaneHitTrigger.hitTriggerCollider.Enabled = newState;
        if (HeroPlanes.instance is { } pilot)
        {
            pilot.Transform.SetParent(currentPlaneController!.heroPosition);
            pilot.TakeSeat();
            pilot.SceneObject.GetBelow<HeroPlanesEat>(Search.All)?.Enabled = newState;
            currentPlaneManualModeController.CanControl = false;
            currentPlaneTakeoffController!.Enabled = newState;
        }
        currentTrailController!.Enabled = newState;
        if (isTakeOffEnabled)
            currentPlaneTakeoffController!.Enabled = true;
    }

    /// <summary>Readies the plane to stand: nothing flies it, its pilot sits in it, and both look about.</summary>
    public void Park()
    {
        TogglePlaneComponents(newState: false, isTakeOffEnabled: false);
        animator?.Enabled = true;
    }

    /// <summary>Puts the kept plane back where it stands in a garage, ready to fly.</summary>
    public void Init()
    {
        if (planeInMemory is not { } plane)
            return;
        isFromMiniGame = isFromStart = false;
        TogglePlaneComponents(newState: true, isTakeOffEnabled: false);
        plane.Transform.Position = currentPlaneView!.garageOffset;
        plane.Transform.Scale = Vector3.One;
        plane.Transform.Rotation = Quaternion.Identity;
        ResetRotatingBodyTransform();
        ResetPlaneHitTrigger();
    }

    public void ResetRotatingBodyTransform()
    {
        rotatingBody!.LocalPosition = Vector3.Zero;
        rotatingBody.Scale = Vector3.One;
        rotatingBody.LocalRotation = Quaternion.Identity;
        planeInMemory?.Get<PlaneLineRenderer>()?.ResetLineRenderer();
    }

    public void ResetPlaneHitTrigger()
    {
        var body = currentPlaneHitTrigger!.hitTriggerRigidbody2D;
        body.Kind = BodyKind.Kinematic;
        body.UsesContinuousCollision = true;
        body.Frozen = BodyAxes.None;
        body.Stop();
    }

    public void ExitFromMiniGame()
    {
        TogglePlaneComponents(newState: true, isTakeOffEnabled: false);
        ResetPlaneHitTrigger();
        ResetRotatingBodyTransform();
        planeBodyCollider.Alive()?.Enabled = false;
        PlaneCamera.instance?.Target = planeInMemory;
    }

    public void SetPlaneSoundActive() => currentPlaneSound?.Enabled = true;

    public void SetPlaneActive()
    {
        TogglePlaneComponents(newState: true, isTakeOffEnabled: false);
        ShowPlane();
    }

    public void ShowPlane() => planeInMemory?.Active = true;

    protected override void OnEnabled() => ListenUntilDisabled(GlobalSceneManager.Instance?.AnySceneLoadCompleted, ReleaseAtSelection);

    protected override void OnDisabled()
    {
        Release();
        // The next visit finds all hangars closed.
        MoveScrollTarget.lastSelectedObject = "";
    }

    protected override void OnSetInMemoryCompleted(TemplateInstance handle)
    {
        IsClick = false;
        if (handle.Result is not { } plane)
            return;
        SetPlaneInMemory(plane);
        // The child may have gone home meanwhile.
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(ConstantsPlanes.garageScene));
    }

    /// <summary>Destroys the plane with its pilot and collider, which may have left it.</summary>
    protected override void OnVehicleUnload()
    {
        currentPlaneBehaviour?._flightStatusChanged.Clear();
        isFromMiniGame = false;
        isFromStart = true;
        HeroPlanes.instance?.SceneObject.Destroy();
        currentPlaneHitTrigger.Alive()?.SceneObject.Destroy();
        planeInMemory?.Destroy();
        planeInMemory = null;
        animator = null;
        currentPlaneController = null;
        currentPlaneBehaviour = null;
        currentPlaneManualModeController = null;
        currentPlaneView = null;
        currentPlaneTakeoffController = null;
        currentPlaneLandingController = null;
        currentPlaneHitTrigger = null;
        currentTrailController = null;
        currentPlaneSound = null;
        currentSinglePlaneSound = null;
        rotatingBody = planeBodyObject = null;
        planeBodyCollider = null;
    }

    private void ReleaseAtSelection()
    {
        if (GlobalSceneManager.Instance.CurrentSceneName == ConstantsPlanes.outdoorScene)
            Release();
    }

    private void Release()
    {
        UnloadVehicle();
        // One that came with a scene which was opened alone was never loaded.
        if (planeInMemory != null)
            OnVehicleUnload();
    }

    private static void LeavePassengers(PlaneBehaviour plane)
    {
        foreach (var passenger in plane.SceneObject.GetAllBelow<Passenger>(Search.All).ToArray())
            passenger.SceneObject.DestroyNow();
    }

    private static void ResetFlight(PlaneBehaviour plane)
    {
        plane.MinY = plane.StartMinY;
        plane.Velocity = 0;
        plane.Direction = Vector2.Right;
        plane.SetOrientation(1);
        plane.SetMode(PlaneMode.None);
        plane.ForgetFlyingState();
    }
}
