namespace Playhouse.Core;

/// <summary>A permission that the app asks for.</summary>
/// <param name="IsCritical">The app doesn't begin without it.</param>
public sealed record PermissionProperty(AndroidPermission PermissionType, bool IsCritical = false)
{
    /// <summary>Shown after <see cref="StatusPermission.Deny"/>.</summary>
    public TextsForDialog TextsForDenied { get; init; } = new();

    /// <summary>Shown after <see cref="StatusPermission.Cancel"/>.</summary>
    public TextsForDialog TextsForAsk { get; init; } = new();

    public string PermissionName => $"android.permission.{PermissionType}";
}
