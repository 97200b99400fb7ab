using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

// How the car stood when the child left the garage, and how it comes to stand so again.
public sealed partial class CarManager
{
    /// <summary>The ids of the tweens by which the driver jumps out at the finish.</summary>
    private static readonly string[] _finishTweens = ["14", "15", "16", "17"];

    private CloneTransform? _carTransform;
    private CloneTransform? _heroTransform;
    private HeroAnimation? _heroAnimation;
    private SceneObject? _heroSeat;
    private DrillAnimation? _drillAnimation;
    private int _initialHeroSortingOrder;

    /// <summary>0 until the child has been on the map. Until then the car stands as it was made.</summary>
    private int _recordedWheels;

    /// <summary>The driver's carrier, which the finish moves.</summary>
    private SceneObject? HeroCarrier => _heroAnimation.Alive()?.SceneObject.Parent;

    public void SaveCar()
    {
        if (Drive is not { } drive || currentCarView.Alive() is not { } view)
            return;
        _drillAnimation = drive.Get<DrillAnimation>();
        _heroAnimation = drive.heroAnimation = HeroAnimation.instance;
        _initialHeroSortingOrder = _heroAnimation?.sortingGroup.Order ?? 0;
        _heroTransform = HeroCarrier is { } hero ? new CloneTransform(hero.Transform) : null;
        _heroSeat = HeroCarrier?.Parent;
        _carTransform = new CloneTransform(view.Transform);
        _recordedWheels = drive.wheels.Length;
        carSound = view.Get<CarSounds>();
        carConstantForce2D = view.Get<ConstantForce>();
    }

    /// <summary>Puts the car back as it was saved, frozen and silent. Until it is readied anew, a second time changes nothing.</summary>
    public void ResetCar()
    {
        var isOnMap = Scenes.Active.Name.StartsWith(ConstantsCars.MapScene, StringComparison.Ordinal);
        if (isOnMap || Drive is not { } drive || currentCarView.Alive() is not { } view)
            return;
        var body = drive.Get<Body>()!;
        body.Kind = BodyKind.Static;
        carSound.Alive()?.DisableAudio();
        view.carAnimator?.Reset();
        _carTransform?.Reset(view.Transform);
        foreach (var wheel in RecordedWheels(drive))
        {
            if (wheel.Kind == BodyKind.Static)
                return;
            wheel.Stop();
            wheel.Kind = BodyKind.Static;
        }
        ResetHero();
        _drillAnimation.Alive()?.DisableOffset();
        body.Drag = 0;
    }

    /// <summary>Puts the driver back into the car, wherever the finish has taken him.</summary>
    public void ResetHero()
    {
        if (HeroCarrier is not { } hero || _heroTransform == null || _heroSeat.Alive() is not { } seat)
            return;
        Tweens.Kill(hero.Transform);
        foreach (var id in _finishTweens)
            Tweens.Kill(id);
        _heroAnimation!.sortingGroup.Order = _initialHeroSortingOrder;
        hero.SetParent(seat);
        _heroTransform.Reset(hero.Transform);
        _heroAnimation.heroAnimator?.Reset();
    }

    private void ForgetPose()
    {
        _carTransform = _heroTransform = null;
        _heroAnimation = null;
        _heroSeat = null;
        _drillAnimation = null;
        _recordedWheels = 0;
    }

    private IEnumerable<Body> RecordedWheels(CarWheel drive) =>
        from joint in drive.wheels.Take(_recordedWheels)
        where joint.Connected != null
        select joint.Connected;

    /// <summary>Home button, back key and a failed load end a race too, and none of them tells that a garage comes.</summary>
    private void LeaveRace()
    {
        if (ScenesManager.instance is { IsTrack: true })
            ResetCar();
    }

    /// <summary>
    /// Puts the driver back and destroys upgrades that were pulled off: what came off the kept car would outlive scenes as the car does.
    /// </summary>
    private void RemoveStrays(Scene left)
    {
        if (HeroCarrier?.Parent == Scenes.Permanent.Root)
            ResetHero();
        foreach (var thing in Scenes.Permanent.Root.Transform.Children)
            if (thing.SceneObject != _carInMemory && thing.SceneObject.GetBelow<DragableUpgrade>(Search.All) != null)
                thing.SceneObject.Destroy();
    }
}
