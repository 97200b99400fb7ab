/*
 * Opens the manifest below the build folder, writes the permissions of the configuration and then
 * those of its own list, takes out the unwanted ones and saves once at the end.
 * PostProcessorConfiguration runs it when its switch for permissions is on.
 */
namespace Playhouse.Core;

/// <summary>Writes the app's permissions into the manifest of an Android project.</summary>
public sealed class PermissionsProcessor : IProcessable
{
    internal bool _addFromPermissionsConfiguration = true;
    internal List<string> _permissionsToAdd = [];

    /// <summary>Permissions to remove, also from those that were added.</summary>
    internal List<string> _permissionsToRemove = [];

    public void Process(string buildPath)
    {
        var manifest = new AndroidManifest(GetManifestPath(buildPath));
        // A configuration that isn't there is passed over without a word, and the two lists still
        // count.
        if (_addFromPermissionsConfiguration
            && Configurations.Get<PermissionsConfiguration>(nameof(PermissionsConfiguration)) is { } configuration)
            foreach (var permission in configuration.Permission)
                manifest.WritePermissionToManifest(permission.PermissionName);
        foreach (var permission in _permissionsToAdd)
            manifest.WritePermissionToManifest(permission);
        // Must follow both additions: a permission that is in a list to add and in this one ends
        // up removed.
        foreach (var permission in _permissionsToRemove)
            manifest.DeletePermission(permission);
        manifest.Save();
    }

    public string GetManifestPath(string basePath) => Path.Combine(basePath, "src", "main", "AndroidManifest.xml");
}
