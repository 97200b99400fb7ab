namespace Playhouse.Shell;

/// <summary>The system shows a rating dialog of its own.</summary>
public sealed class ShowNativeRateSignal : ASignal;
