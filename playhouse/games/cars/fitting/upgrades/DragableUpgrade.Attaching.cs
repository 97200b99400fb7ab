using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

// How it gets onto the car, and how the third balloon pushes the first one off.
public sealed partial class DragableUpgrade
{
    private const float Reach = 0.9f;
    private const float AttachSeconds = 0.3f;
    private const float AbovePicture = 15;
    private const int MaxBalloons = 2;

    private readonly Collider[] _near = new Collider[32];

    /// <summary>Finds the point of the car that is nearest to where this would touch it.</summary>
    /// <param name="place">Where it is to be.</param>
    public bool Raycast(Vector3 place, out Collider car, out Vector2 point)
    {
        var touching = AttachPointAt(place);
        (car, point) = (null!, default);
        foreach (var collider in _near.AsSpan(0, ColliderQuery.Overlap(touching, Reach, _near)))
        {
            // On skis, the wheels that carry the car aren't seen.
            if (collider.SceneObject.Tag != ConstantsCars.Car || collider.Get<SpriteRenderer>() == null)
                continue;
            var closest = collider.ClosestPoint(touching);
            if (car == null || Vector2.Distance(touching, closest) < Vector2.Distance(touching, point))
                (car, point) = (collider, closest);
        }
        return car != null;
    }

    /// <summary>Lets it leave the car for the sky.</summary>
    public void FlyUp()
    {
        upgradeState = UpgradeState.FlyingUp;
        SceneObject.SetParent(Scenes.Active.Root);
        Fly(AbovePicture);
    }

    private Vector3 AttachPointAt(Vector3 place) => place + (attachPoint.Position - Transform.Position);

    private void Attach(Vector3 place)
    {
        upgradeState = UpgradeState.Attached;
        Get<SortingGroup>()?.Order -= CarriedOrder;
        Transform.MoveTo(place, AttachSeconds).OnDone(Join);
        if (_upgradePlatform!.upgradesAttachingBehavior == UpgradesAttachingBehavior.Balloon)
            JoinBalloons(_upgradePlatform);
        Get<Sound>()?.PlaySound();
        HeroAnimation.instance?.PlayAnimOnPaste();
    }

    private void Join()
    {
        var car = CarView.instance!;
        SceneObject.SetParent(car.SceneObject.Child(ConstantsCars.Upgrades));
        car.AddUpgrade(this);
        car.SetEnabledUpgradesColliders(true);
        car.Get<CarBounce>()?.Bounce();
    }

    private void JoinBalloons(UpgradePlatform platform)
    {
        var others = platform.balloonsList;
        if (HasBalloonTag(this) && others.Count(HasBalloonTag) >= MaxBalloons)
        {
            var oldest = others.First(HasBalloonTag);
            others.Remove(oldest);
            CarView.instance!.RemoveUpgrade(oldest.key);
            platform.AddUpgradeToQueue(oldest.key);
            oldest.FlyUp();
        }
        others.Add(this);
    }

    private static bool HasBalloonTag(DragableUpgrade upgrade) => upgrade.SceneObject.Tag == ConstantsCars.Ballon;
}
