using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The pilot's eyes.</summary>
public sealed class HeroPlanesStalkingEyes : HeroStalkingEyes;
