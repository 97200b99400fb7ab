using Playhouse.Games.Cars;
using Stage;

namespace Director;

/// <summary>Dresses a car in every upgrade, for tests and measurements.</summary>
public static class DressedCar
{
    /// <summary>Puts every upgrade that there is on a car, in a row along its top. They wake with the next race.</summary>
    public static void PutUpgradesOn(CarView car)
    {
        var body = car.Get<PolygonCollider>()!;
        var (low, high) = (body.WorldBounds.Min, body.WorldBounds.Max);
        (string Type, string Key)[] upgrades =
        [
            .. from platform in UpgradeTemplates.Platforms
               from upgrade in platform.Upgrades
               select (platform.Type.ToString(), upgrade.Name),
        ];
        var hits = new ColliderHit[16];
        foreach (var (i, (type, key)) in upgrades.Index())
        {
            var above = new Vector2(Calc.Lerp(low.X, high.X, (i + 0.5f) / upgrades.Length), high.Y + 1);
            var count = ColliderQuery.Raycast(above, Vector2.Down, hits);
            var made = Templates.Find($"{UpgradeTemplates.Path}{type}/{key}")!.MakeWithArt(car.SceneObject.Child(ConstantsCars.Upgrades)!);
            made.Transform.Position = Array.Find(hits[..count], hit => hit.Collider == body).Point;
            var upgrade = made.Get<DragableUpgrade>()!;
            (upgrade.type, upgrade.key) = (type, key);
            car.AddUpgrade(upgrade);
        }
    }
}
