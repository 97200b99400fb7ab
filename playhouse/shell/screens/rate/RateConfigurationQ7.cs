namespace Playhouse.Shell;

/// <summary>This app may ask from its settings too.</summary>
public sealed class RateConfigurationQ7 : RateConfiguration
{
    internal int _inSettingNativeRateShowSession = 3;

    /// <summary>The first session in which it does.</summary>
    public int InSettingNativeRateShowSession => _inSettingNativeRateShowSession;
}
