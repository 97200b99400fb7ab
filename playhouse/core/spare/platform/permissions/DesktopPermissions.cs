namespace Playhouse.Core;

/// <summary>A desktop grants everything from the start, so there is nothing to ask for, to explain or to set.</summary>
internal sealed class DesktopPermissions : IPermissionPlatform
{
    public bool IsGranted(string permission) => true;

    public void Ask(string permission) { }

    public bool MayAskAgain(string permission) => true;

    public Task ShowDialog(string title, string message, string button) => Task.CompletedTask;

    public void OpenSettings() { }
}
