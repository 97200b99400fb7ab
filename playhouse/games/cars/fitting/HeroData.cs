namespace Playhouse.Games.Cars;

/// <summary>The driver of a garage's cars.</summary>
/// <param name="heroAsset">The key of his template.</param>
internal sealed record HeroData(string heroAsset);
