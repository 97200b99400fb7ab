namespace Playhouse.Shell;

/// <summary>A gate was answered, rightly or not.</summary>
public sealed class ParentalGatePassedSignal : ASignal<bool>;
