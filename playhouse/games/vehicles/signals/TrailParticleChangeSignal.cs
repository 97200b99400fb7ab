namespace Playhouse.Games.Vehicles;

/// <summary>Other things fly in the trail of a plane, with another sound.</summary>
public sealed class TrailParticleChangeSignal : ASignal<Sprite[], SoundClip>;
