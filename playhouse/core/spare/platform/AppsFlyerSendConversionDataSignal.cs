namespace Playhouse.Core;

/// <summary>What the attribution service has found out about an installation.</summary>
public sealed class AppsFlyerSendConversionDataSignal : ASignal<Table>;
