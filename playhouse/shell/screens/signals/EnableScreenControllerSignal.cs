namespace Playhouse.Shell;

/// <summary>After false, asking for a screen does nothing.</summary>
public sealed class EnableScreenControllerSignal : ASignal<bool>;
