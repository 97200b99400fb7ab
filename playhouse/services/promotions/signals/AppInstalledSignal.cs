namespace Playhouse.Services;

/// <summary>An app was looked for on this device: <see cref="AdvertisingInstallApps"/> knows whether it is there.</summary>
public sealed class AppInstalledSignal : ASignal<string>;
