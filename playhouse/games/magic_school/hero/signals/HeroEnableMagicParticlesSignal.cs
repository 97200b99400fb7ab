namespace Playhouse.Games.MagicSchool;

/// <summary>Magic lifts the raccoon into the air.</summary>
public sealed class HeroEnableMagicParticlesSignal : ASignal;
