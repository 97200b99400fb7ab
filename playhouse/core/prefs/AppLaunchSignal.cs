namespace Playhouse.Core;

/// <summary>The app has started, and knows whether it did before.</summary>
public sealed class AppLaunchSignal : ASignal;
