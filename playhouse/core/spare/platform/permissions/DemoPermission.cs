namespace Playhouse.Core;

/// <summary>For trying out a permission: shows its name, and a button can ask for it.</summary>
public sealed class DemoPermission : Component
{
    internal Label _text = null!;
    internal AndroidPermission _typePermission;

    protected override void OnWake() => _text.Text = _typePermission.ToString().Replace('_', ' ');

    public void RequestPermission()
    {
        if (AndroidPermissionsResolver.Instance is not { } resolver)
            return;
        var permission = resolver.GetPermission(_typePermission);
        resolver.RequestPermission(permission, status =>
        {
            if (status == StatusPermission.Deny)
                resolver.ShowDialog(permission.TextsForDenied, resolver.OpenSettings);
            Log.Info($"{_typePermission} is {status}");
        });
    }
}
