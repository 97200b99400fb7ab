using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A hangar of the airfield: when it opens its plane rolls out, and is ready to be chosen.</summary>
internal sealed class AirfieldHangar : Component
{
    internal PlaneModel _model = null!;
    internal SelectionScrollingPanelItem _item = null!;
    internal GarageMenuObject _garage = null!;
    internal ParkedPlane _plane = null!;

    /// <summary>Feels who chooses the plane, and shows what comes next.</summary>
    internal SceneObject _choice = null!;
    internal ButtonAnimation _paintButton = null!;

    /// <summary>Raised as the gate begins to rise (true) or to sink.</summary>
    internal readonly SceneEvent<bool> _gateMoves = new();

    /// <summary>Seconds until the plane is shown, as the gate begins to rise.</summary>
    private const float PlaneShows = 0.45f;

    /// <summary>Seconds until the plane is hidden, as the gate is down.</summary>
    private const float PlaneHides = 0.5f;

    public bool IsOpen => _garage.isOpenGate;

    public void Open()
    {
        _item.Select();
        _gateMoves.Raise(true);
        _garage.CancelDelays(_garage.HideHero);
        _garage.SetHeroActive(true, PlaneShows);
        _garage.OpenOrCloseGate(true, () =>
        {
            _choice.Active = true;
            _paintButton.ScaleAnimation();
            _plane.RollOut();
        });
    }

    /// <summary>Opens it without any movement, as the child left it.</summary>
    public void OpenAtOnce()
    {
        Open();
        _garage.ShowHero();
        Tweens.Finish(_garage.gate);
    }

    public void Close()
    {
        _gateMoves.Raise(false);
        _choice.Active = false;
        _plane.RollIn();
        _garage.CancelDelays(_garage.ShowHero);
        _garage.OpenOrCloseGate(false);
        _garage.SetHeroActive(false, PlaneHides);
    }
}
