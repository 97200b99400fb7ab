namespace Playhouse.Shell;

/// <summary>The pages of the settings.</summary>
public enum TabType
{
    Settings,
    Downloads,
}
