using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <param name="heroAsset">The hero who sails the boats of this world.</param>
internal sealed record HeroData(Template heroAsset, IslandType garageType);
