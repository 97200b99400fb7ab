namespace Playhouse.Games.Cars;

/// <summary>An upgrade on the car.</summary>
/// <param name="position">Its place on the car.</param>
public readonly record struct UpgradeModel(string key, string type, Vector3 position);
