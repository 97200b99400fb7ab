using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Who jumps.</summary>
/// <param name="garageType">The world whose boats bring him.</param>
internal sealed record TramplineHero(Template heroTemplate, IslandType garageType);
