namespace Playhouse.Shell;

/// <summary>Shows the gate that leads to the rating page, at once.</summary>
public sealed class ShowRateSignal : ASignal;
