using Playhouse.Shell;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Vehicles;

/// <summary>
/// Keeps the chosen vehicle while its game leads from scene to scene, and answers the signals that ask for the next one. Each game
/// derives a holder of its own, of which only the first stays.
/// </summary>
public abstract class VehicleData<T> : VehicleHolder where T : VehicleData<T>
{
    private static readonly PerRun<T?> _instance = new();

    private TemplateInstance? _vehicleLoadOperation;

    public static T? instance => _instance.Value.Alive();

    /// <summary>The key of the scene in which a vehicle is chosen.</summary>
    protected abstract string SelectionScene { get; }

    /// <summary>The key of the scene in which it travels.</summary>
    protected abstract string RaceScene { get; }

    protected sealed override void OnWake()
    {
        if (instance != null)
        {
            SceneObject.DestroyNow();
            return;
        }
        _instance.Value = (T)this;
        Current = this;
        SceneObject.MakePermanent();
        OnAwakened();
    }

    protected sealed override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<SelectionSceneLoadSignal>(), GoSelectionScene);
        ListenUntilDisabled(Signals.Get<RaceSceneLoadSignal>(), GoRaceScene);
        ListenUntilDisabled(SceneTransition.OnBoatSelectionLoaded, UnloadVehicle);
        ListenUntilDisabled(SceneTransition.OnMainMenuLoadStart, DestroySelf);
        // The home button, and a load that fails, lead to the menu without a transition.
        ListenUntilDisabled(GlobalSceneManager.Instance?.MainMenuLoadCompleted, DestroySelf);
        OnEnabled();
    }

    protected sealed override void OnDisable() => OnDisabled();

    /// <summary>The vehicle takes the place of the one before.</summary>
    public void SetVehicleInMemoryAddress(Template reference, IslandType islandType)
    {
        IslandType = islandType;
        SetVehicleInMemoryAddress(reference.Key);
    }

    /// <summary>Keeps the world that is set.</summary>
    /// <param name="address">The key of the vehicle's template.</param>
    public void SetVehicleInMemoryAddress(string address)
    {
        UnloadVehicle();
        Current = this;
        _vehicleLoadOperation = Templates.Request(address);
        _vehicleLoadOperation.Completed += handle =>
        {
            if (handle == _vehicleLoadOperation)
                OnSetInMemoryCompleted(handle);
        };
    }

    public void UnloadVehicle()
    {
        if (_vehicleLoadOperation is { Valid: true })
        {
            OnVehicleUnload();
            _vehicleLoadOperation.Release();
        }
        _vehicleLoadOperation = null;
    }

    public void GoSelectionScene() => Go(SelectionScene);

    public void GoRaceScene() => Go(RaceScene);

    /// <summary>The game is left: the vehicle goes too.</summary>
    public void DestroySelf()
    {
        UnloadVehicle();
        _instance.Value = null;
        SceneObject.Destroy();
    }

    /// <summary>The vehicle is there, or its <see cref="TemplateInstance.Result"/> is null and the log says why.</summary>
    protected virtual void OnSetInMemoryCompleted(TemplateInstance handle) { }

    /// <summary>The vehicle is about to go.</summary>
    protected virtual void OnVehicleUnload() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnAwakened() { }

    private void Go(string scene)
    {
        if (Current == this && !GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(scene);
    }
}
