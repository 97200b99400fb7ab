namespace Playhouse.Core;

/// <summary>All permissions that the app asks for. A desktop wants none.</summary>
public sealed class PermissionsConfiguration : Configuration
{
    internal PermissionProperty[] _permissions = [];

    public IReadOnlyList<PermissionProperty> Permission => _permissions;
}
