namespace Playhouse.Core;

/// <summary>An error that a service reports to whoever logs errors.</summary>
public sealed class SendErrorSignal : ASignal<ErrorMessage>;
