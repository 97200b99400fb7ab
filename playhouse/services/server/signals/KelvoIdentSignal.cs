namespace Playhouse.Services;

/// <summary>Asks to identify this device to the server once more.</summary>
public sealed class KelvoIdentSignal : ASignal;
