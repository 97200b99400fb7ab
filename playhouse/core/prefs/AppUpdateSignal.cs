namespace Playhouse.Core;

/// <summary>This is the first start of a new version, by somebody who had an earlier one.</summary>
public sealed class AppUpdateSignal : ASignal;
