namespace Playhouse.Core;

/// <summary>Other icons for the app. Only phones can switch them.</summary>
public sealed class AlternativeIcons : Configuration
{
    public static AlternativeIcons? Instance() => Configurations.Get<AlternativeIcons>(nameof(AlternativeIcons));

    public void ChangeIcon(AlternativeIconsNames iconName) { }
}
