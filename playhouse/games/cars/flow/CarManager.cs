using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Readies the kept car for garage and race, and puts it back as it was when the child left the garage.</summary>
public sealed partial class CarManager : SoleComponent<CarManager>
{
    internal CarSounds? carSound;
    internal ConstantForce? carConstantForce2D;
    internal CarView? currentCarView;

    /// <summary>The x of each layer of the street, until its scene opens again.</summary>
    internal float[]? parallaxPositions;
    internal SceneObject? _carInMemory;

    private static CarWheel? Drive => CarData.instance?.currentCarWheel.Alive();

    protected override void OnWake()
    {
        Publish();
        SceneObject.MakePermanent();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnMapLoaded, SaveCar);
        ListenUntilDisabled(ScenesManager.OnGarageLoad, ResetCar);
        ListenUntilDisabled(ScenesManager.OnMainMenuLoaded, DestroySelf);
        ListenUntilDisabled(GlobalSceneManager.Instance.AnySceneLoadStarted, LeaveRace);
        ListenUntilDisabled(Scenes.Unloaded, RemoveStrays);
    }

    public void SetCarInMemory(SceneObject car)
    {
        if (_carInMemory != car)
            _carInMemory.Alive()?.Destroy();
        _carInMemory = car;
        currentCarView = car.Get<CarView>();
        carSound = car.Get<CarSounds>();
        ForgetPose();
    }

    public void DestroyCarInMemory()
    {
        _carInMemory.Alive()?.Destroy();
        _carInMemory = null;
        carSound = null;
        carConstantForce2D = null;
        currentCarView = null;
        ForgetPose();
        CarData.instance?.DestroyCarInMemory();
    }

    /// <param name="enabled">For the race: it drives, and its upgrades can't be taken off.</param>
    public void SetupCarComponents(SceneObject car, bool enabled, bool isGarage)
    {
        if (Drive is not { } drive)
            return;
        drive.Get<Body>()!.Kind = BodyKind.Dynamic;
        car.Active = true;
        foreach (var wheel in RecordedWheels(drive))
        {
            wheel.Kind = BodyKind.Dynamic;
            wheel.Frozen = BodyAxes.None;
        }
        drive.Enabled = enabled;
        carConstantForce2D.Alive()?.Enabled = !enabled;
        currentCarView?.WheelParticleEnable(enabled);
        currentCarView?.SetEnabledUpgradesColliders(!enabled);
        if (!isGarage)
            return;
        carSound?._startedEngine = false;
        // A car that has never driven doesn't know its wheels yet.
        drive.SetUp();
        drive.WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
    }

    /// <summary>The child is back in the menu: the car goes, and all that outlived the cars' scenes.</summary>
    public void DestroySelf()
    {
        DestroyCarInMemory();
        SceneObject.Destroy();
    }
}
