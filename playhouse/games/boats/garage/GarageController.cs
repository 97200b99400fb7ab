using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Readies the kept boat for paint and brings its hero. When the garage goes, the boat is ready for the sea again.</summary>
// The garage's arrows, as they start, hide the boat.
[HookOrder(1)]
public sealed class GarageController : Component
{
    /// <summary>Seconds for which the loading screen still covers the garage once its hero is there.</summary>
    internal const float HeroSettleSeconds = 0.5f;

    internal HeroData[] hero = [];

    private BoatView? _currentBoatView;
    private BoatDrag _currentBoatDrag = null!;

    protected override void OnEnable()
    {
        // A finger on a screen of the shell must not paint the boat below it.
        ListenUntilDisabled(Signals.Get<ScreenShowedSignal>(), DisableMagicPaint);
        ListenUntilDisabled(Signals.Get<LastActiveScreenHidedSignal>(), EnableMagicPaint);
    }

    protected override void OnStart()
    {
        Touches.MultiTouch = false;
        if (BoatData.instance is not { CurrentBoatView: { } view, CurrentBoatDrag: { } drag } boatData)
        {
            Log.Error("Boat is null in Garage");
            HideLoadingScreen();
            return;
        }
        boatData.SetBoatActive();
        (_currentBoatView, _currentBoatDrag) = (view, drag);
        SetupBoat();
        CreateHero();
        DisableComponents();
    }

    protected override void OnDisable()
    {
        DisableMagicPaint();
        if (_currentBoatView.Alive() is not { } view)
            return;
        view.SwitchCollider(true);
        view.ShowNear(false);
        view.ShowPaintFromAfar(view._hull.Scale.X);
        Hero.instance?.ExitFromColoring();
        SwitchHold(isAtSea: true);
        _currentBoatDrag.rigid.Kind = BodyKind.Kinematic;
        _currentBoatDrag.ResetRigidbodyVelocity();
        _currentBoatDrag.sortingGroup.Order = ConstantsBoat.behindDoorOrder;
        _currentBoatDrag.boatAnimation?.OnEnableComponents(true);
        // Neither the map nor the closed door shows it.
        BoatData.instance?.HideBoat();
    }

    public void SetupBoat()
    {
        _currentBoatView!.ShowNear(true);
        _currentBoatView.SwitchCollider(false);
        SetBoatTransform();
        FreezeBoat();
        SetBoatPaint();
    }

    public void SetBoatTransform()
    {
        _currentBoatDrag.sortingGroup.Order = ConstantsBoat.onSceneOrder;
        var boat = _currentBoatView!.Transform;
        boat.Scale = Vector3.One;
        boat.Angles = Vector3.Zero;
        boat.SetPositionXY(_currentBoatView.paintingScenePosition);
    }

    public void FreezeBoat()
    {
        _currentBoatDrag.rigid.Kind = BodyKind.Static;
        _currentBoatDrag.Enabled = false;
    }

    /// <summary>Lays the paint department's painter on the hull.</summary>
    public void SetBoatPaint()
    {
        _currentBoatView!.SetMainTexture();
        PaintDepartment.Instance?.SetVehicle(_currentBoatView);
    }

    /// <summary>Brings the one who sails the boats of the kept world.</summary>
    public void CreateHero()
    {
        var world = BoatData.instance!.IslandType;
        if (Array.Find(hero, data => data.garageType == world) is { } sailor)
        {
            LoadHero(sailor.heroAsset);
            return;
        }
        Log.Warn($"Nobody sails the boats of {world}: the garage has no hero for them");
        HideLoadingScreen();
    }

    /// <summary>The one who sits there already stays, and puts on the hat of this world.</summary>
    public void LoadHero(Template reference)
    {
        if (Hero.instance is { } sailor && sailor.SceneObject.GetAbove<BoatDrag>() == _currentBoatDrag)
        {
            sailor.SceneObject.Active = true;
            HeroTemplates.ChangeHat(sailor, BoatData.instance!.IslandType);
            sailor.SetUpColoring();
            HideLoadingScreen();
            return;
        }
        var holder = BoatData.instance!;
        holder.UnloadHero();
        holder.HeroOperation = Templates.Request(reference, _currentBoatDrag.heroPosition.SceneObject);
        holder.HeroOperation.Completed += Seat;
    }

    /// <summary>What moves at sea rests here.</summary>
    public void DisableComponents()
    {
        _currentBoatDrag.boatAnimation?.OnEnableComponents(false);
        SwitchHold(isAtSea: false);
    }

    public void EnableMagicPaint() => PaintDepartment.Instance?.SetActivePaint(true);

    public void DisableMagicPaint() => PaintDepartment.Instance?.SetActivePaint(false);

    /// <param name="isAtSea">Otherwise what lies in the hold is hidden, and neither the hold nor the hero's mouth takes anything.</param>
    private void SwitchHold(bool isAtSea)
    {
        _currentBoatDrag.drop.EnableCollider(isAtSea);
        _currentBoatDrag.drop.objectsContainer.Active = isAtSea;
        HeroEat.instance?.eatCollider.Enabled = isAtSea;
        HeroEat.instance?.ResetEating();
    }

    private void Seat(TemplateInstance operation)
    {
        operation.Completed -= Seat;
        if (!IsGone)
            Delay(HideLoadingScreen, HeroSettleSeconds);
        if (operation.Result?.Get<Hero>() is not { } sailor)
            return;
        sailor.Transform.LocalPosition = Vector3.Zero;
        sailor.SetOnBoatOrder(true);
        if (IsGone)
            return;
        sailor.SetUpColoring();
        SwitchHold(isAtSea: false);
    }

    private static void HideLoadingScreen() => Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
}
