using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The jumper who comes with the boats of one world.</summary>
internal sealed record TramplineHero(Template heroTemplate, IslandType garageType);
