namespace Playhouse.Shell;

/// <summary>The rate gate that <see cref="RateUsQ7"/> asks for.</summary>
public sealed class RateParentGateScreenQ7 : RateParentGateScreen;
