using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Readies the kept car for the garage, brings its driver, and only then lets the child in.</summary>
public sealed class GarageController : SoleComponent<GarageController>
{
    /// <summary>Where the car's wheels stand, below its middle.</summary>
    internal Vector2 carSpawnPoint = (0, -3.5f);

    /// <summary>The driver for a car that comes without one.</summary>
    internal HeroData hero = null!;

    private const float WheelsSettle = 2;

    private CarView? _currentCarView;
    private CarBounce? _bounce;
    private Tween? _tweener;
    private bool _isReady;
    private bool _isLoaded;

    protected override void OnWake() => Publish();

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnGarageLoaded, OnLoaded);

    protected override void OnStart()
    {
        Touches.MultiTouch = false;
        CarData.instance?.SetCarActive();
        _currentCarView = CarData.instance?.currentCarView.Alive();
        if (_currentCarView != null)
        {
            SetupCar();
            return;
        }
        Log.Error("Car is null in Garage");
        ShowGarage();
    }

    protected override void OnDisable() => LetDriverLookAbout(false);

    /// <summary>The car outlives the garage.</summary>
    protected override void OnDestroy() => _bounce.Alive()?.DestroyComponent();

    public void SetupCar()
    {
        var view = _currentCarView!;
        var car = view.SceneObject;
        var drive = car.Get<CarWheel>()!;
        var simulator = car.Get<CarMovementSimulator>()!;
        foreach (var upgrade in view.draggableUpgrades)
            upgrade.SetUp();
        drive.SetUp();
        if (CarManager.instance is { _carInMemory: not null } manager)
            manager.SetupCarComponents(car, enabled: false, isGarage: true);

        drive.Enabled = simulator.Enabled = false;
        car.Transform.Angle = 0;
        car.Transform.Position = carSpawnPoint - (0, drive.LowestPoint());
        view.EnablePhysics();
        view.carColliderPoints = car.Get<PolygonCollider>()!.Points;
        _tweener?.Kill();
        _tweener = Tweens.Call(WheelsSettle, view.FreezeWheelsByX).InRealTime().BoundTo(view);
        simulator.Initialize();
        _bounce = car.Get<CarBounce>() ?? car.Add(new CarBounce());
        SetBoatPaint();

        if (HeroAnimation.instance != null || view.isHeroLoaded)
            ShowGarage();
        else
            LoadAndSetupHero();
    }

    /// <summary>Lays the paint department's painter on the car.</summary>
    public void SetBoatPaint()
    {
        _currentCarView!.SetMainTexture();
        PaintDepartment.Instance?.SetVehicle(_currentCarView);
    }

    /// <summary>Without its driver the car can be dressed all the same, and the next garage tries again.</summary>
    public void LoadAndSetupHero()
    {
        var view = _currentCarView!;
        view.isHeroLoaded = true;
        Templates.Request(hero.heroAsset, view.SceneObject.Child(ConstantsCars.Hero)).Completed += driver =>
        {
            view.isHeroLoaded = driver.Succeeded;
            if (!IsGone)
                ShowGarage();
        };
    }

    public void ToggleMagicPaint(bool isShown) => PaintDepartment.Instance?.SetActivePaint(isShown);

    /// <summary>Hides the kept car.</summary>
    public void SaveCurrentCar() => _currentCarView.Alive()?.SceneObject.Active = false;

    private void OnLoaded()
    {
        _isLoaded = true;
        HideLoadingScreen();
    }

    private void ShowGarage()
    {
        _isReady = true;
        LetDriverLookAbout(true);
        HideLoadingScreen();
    }

    /// <summary>He does so in garages alone: in a race he watches the road.</summary>
    private static void LetDriverLookAbout(bool isOn) => HeroAnimation.instance?.Get<HeroTap>()?.SwitchWaiterAnimation(isOn);

    // Hidden before the load has ended, it would keep that from telling so.
    private void HideLoadingScreen()
    {
        if (_isReady && _isLoaded)
            LoadingScreen.instance?.Hide();
    }
}
