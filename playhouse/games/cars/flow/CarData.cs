using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Makes the chosen car, and shows and hides it through all scenes until the next one is chosen.</summary>
public sealed class CarData : SoleComponent<CarData>
{
    internal CarWheel? currentCarWheel;
    internal CarView? currentCarView;

    private TemplateInstance? _carLoadOperation;
    private SceneObject? _carInMemory;

    protected override void OnWake() => Publish();

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnMapLoaded, HideCar);
        ListenUntilDisabled(ScenesManager.OnTrackLoad, SetCarActive);
        ListenUntilDisabled(ScenesManager.OnCarsListLoaded, UnloadCar);
    }

    protected override void OnDisable() => UnloadCar();

    /// <summary>The car takes the place of the one before. It comes hidden.</summary>
    /// <param name="template">The key of its template.</param>
    /// <param name="onFailed">Runs when there is no such car, or it can't be built; the log says why.</param>
    public void SetCarInMemoryAddress(string template, Action? onComplete = null, Action? onFailed = null)
    {
        UnloadCar();
        _carLoadOperation = Templates.Request(template);
        _carLoadOperation.Completed += operation =>
        {
            if (operation != _carLoadOperation)
                return;
            if (operation.Result is { } car)
                Keep(car);
            (operation.Succeeded ? onComplete : onFailed)?.Invoke();
        };
    }

    /// <summary>Makes it the chosen car.</summary>
    internal void Keep(SceneObject car)
    {
        car.MakePermanent();
        _carInMemory = car;
        currentCarWheel = car.Get<CarWheel>();
        currentCarView = car.Get<CarView>();
        car.Active = false;
        CarManager.instance!.SetCarInMemory(car);
    }

    public void SetCarActive()
    {
        currentCarWheel.Alive()?.Get<Body>()!.Kind = BodyKind.Dynamic;
        ShowCar();
    }

    public void ShowCar() => _carInMemory.Alive()?.Active = true;

    public void HideCar() => _carInMemory.Alive()?.Active = false;

    public void DestroyCarInMemory()
    {
        _carInMemory.Alive()?.Destroy();
        _carInMemory = null;
    }

    /// <summary>Lets go of the car and its drawings.</summary>
    public void UnloadCar()
    {
        _carLoadOperation?.Release();
        _carLoadOperation = null;
        currentCarWheel = null;
        currentCarView = null;
    }
}
