namespace Playhouse.Shell;

/// <summary>A parent has accepted the terms and the privacy policy: from now on servers may be asked.</summary>
public sealed class TermsAcceptedSignal : ASignal;
