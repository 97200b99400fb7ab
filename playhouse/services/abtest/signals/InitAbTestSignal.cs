namespace Playhouse.Services;

/// <summary>Asks to find out which tests this device takes.</summary>
public sealed class InitAbTestSignal : ASignal;
