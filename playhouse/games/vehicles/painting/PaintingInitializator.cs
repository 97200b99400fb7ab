using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>Readies the kept vehicle for the garage. Each game says how its vehicle is placed there.</summary>
public abstract class PaintingInitializator<T> : Component where T : VehicleData<T>
{
    protected T? vehicleData { get; private set; }

    protected VehicleView? currentVehicleView { get; private set; }

    protected sealed override void OnWake() => vehicleData = VehicleData<T>.instance;

    /// <summary>Under a screen of the shell, the vehicle isn't painted.</summary>
    protected sealed override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ScreenShowedSignal>(), DisableMagicPaint);
        ListenUntilDisabled(Signals.Get<LastActiveScreenHidedSignal>(), EnableMagicPaint);
        OnEnabled();
    }

    protected sealed override void OnStart()
    {
        Touches.MultiTouch = false;
        currentVehicleView = SetVehicleView();
        if (currentVehicleView == null)
        {
            Log.Error("Vehicle is null in Garage");
            return;
        }
        OnStarted();
        SetupVehicle();
        SetVehiclePaint();
    }

    protected sealed override void OnDisable() => OnDisabled();

    protected sealed override void OnDestroy() => RateUs.Instance?.EnterGame();

    public void EnableMagicPaint() => PaintDepartment.Instance?.SetActivePaint(true);

    public void DisableMagicPaint() => PaintDepartment.Instance?.SetActivePaint(false);

    /// <summary>Lays the paint department's painter on the vehicle.</summary>
    public void SetVehiclePaint()
    {
        currentVehicleView!.SetMainTexture();
        PaintDepartment.Instance?.SetVehicle(currentVehicleView);
    }

    /// <summary>Places the vehicle in the garage.</summary>
    protected abstract void SetupVehicle();

    /// <summary>The body to paint. Null when no vehicle is kept.</summary>
    protected abstract VehicleView? SetVehicleView();

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnStarted() { }
}
