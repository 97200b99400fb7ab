namespace Playhouse.Services;

/// <summary>It was decided which tests this device takes.</summary>
public sealed class AbTestInitializedSignal : ASignal;
