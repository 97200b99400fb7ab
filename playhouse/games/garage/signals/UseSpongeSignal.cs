namespace Playhouse.Games.Garage;

/// <summary>The sponge was picked up; tells whether the driver may react to it.</summary>
public sealed class UseSpongeSignal : ASignal<bool>;
