using Playhouse.Core;

namespace Playhouse.Games.Cars;

// What the child has put on it.
public sealed partial class CarView
{
    /// <summary>The order of wheels from which particles fly: above the windows, so that these are seen.</summary>
    private const int OrderOfWheelsWithParticles = 3;

    internal string frontWheelKey = "";
    internal string middleFrontWheelKey = "";
    internal string middleRearWheelKey = "";
    internal string rearWheelKey = "";

    internal readonly List<UpgradeModel> upgrades = [];

    /// <summary>The upgrades themselves, in the order of <see cref="upgrades"/>.</summary>
    internal readonly List<DragableUpgrade> draggableUpgrades = [];

    /// <summary>Gives a place the look and size of a wheel, which stays as it is.</summary>
    public void SetWheel(WheelPosition wheelPosition, SceneObject wheel)
    {
        if (SceneObject.Child(GetWheelName(wheelPosition)) is not { } place)
            return;
        if (isSkiingCar)
            while (place.Transform.Children.Count > 0)
                place.Child(0).DestroyNow();
        place.Transform.AddChildrenOf(wheel.Transform, enable: false);

        var picture = place.Get<SpriteRenderer>()!;
        picture.Sprite = wheel.Get<SpriteRenderer>()?.Sprite;
        TakeSize(place, wheel);

        if (place.GetBelow<ParticleEmitter>() == null)
            return;
        picture.Order = OrderOfWheelsWithParticles;
        foreach (var child in place.Transform.Children)
            child.Get<ParticleEmitter>()?.InWorld = true;
    }

    /// <summary>Notes which wheel is at a place.</summary>
    public void ChangeWheel(string wheelKey, WheelPosition wheelPosition)
    {
        switch (wheelPosition)
        {
            case WheelPosition.Front: frontWheelKey = wheelKey; break;
            case WheelPosition.Rear: rearWheelKey = wheelKey; break;
            case WheelPosition.MiddleFront: middleFrontWheelKey = wheelKey; break;
            case WheelPosition.MiddleRear: middleRearWheelKey = wheelKey; break;
        }
    }

    public string GetWheelKey(WheelPosition wheelPosition) => wheelPosition switch
    {
        WheelPosition.Rear => rearWheelKey,
        WheelPosition.MiddleFront => middleFrontWheelKey,
        WheelPosition.MiddleRear => middleRearWheelKey,
        _ => frontWheelKey,
    };

    public void AddUpgrade(DragableUpgrade upgrade)
    {
        upgrades.Add(new UpgradeModel(upgrade.key, upgrade.type, upgrade.Transform.LocalPosition with { Z = 0 }));
        draggableUpgrades.Add(upgrade);
    }

    public void RemoveUpgrade(string upgradeKey)
    {
        for (var i = 0; i < draggableUpgrades.Count; i++)
        {
            if (draggableUpgrades[i].key != upgradeKey)
                continue;
            draggableUpgrades.RemoveAt(i);
            upgrades.RemoveAt(i);
        }
    }

    /// <summary>Fingers find upgrades by their colliders.</summary>
    public void SetEnabledUpgradesColliders(bool value)
    {
        foreach (var upgrade in draggableUpgrades)
            if (upgrade.Alive()?.Get<Collider>() is { } collider)
                collider.Enabled = value;
    }

    internal static string GetWheelName(WheelPosition wheelPosition) => wheelPosition switch
    {
        WheelPosition.Rear => ConstantsCars.RearWheelName,
        WheelPosition.MiddleFront => ConstantsCars.MiddleFrontWheelName,
        WheelPosition.MiddleRear => ConstantsCars.MiddleRearWheelName,
        _ => ConstantsCars.FrontWheelName,
    };

    private void TakeSize(SceneObject place, SceneObject wheel)
    {
        if (isSkiingCar)
        {
            place.Get<BoxCollider>()!.Size = wheel.Get<BoxCollider>()!.Size;
            return;
        }
        place.Get<CircleCollider>()!.Radius = wheel.Get<CircleCollider>()!.Radius;
        var scale = place.Get<WheelDropCell>()!.defaultWheelScale * (1 + wheel.Get<DraggableWheel>()!.percentOfScale);
        place.Transform.Scale = Vector3.One * scale;
    }
}
