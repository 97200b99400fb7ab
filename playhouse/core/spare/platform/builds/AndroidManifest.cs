/*
 * Adds permissions to a manifest that the base class has read into memory, and removes them again.
 * Both edits search with TryGetPermission first, so adding skips a value that is already there and
 * deleting takes out one match at most. Changes stay in memory until Save or SaveAs writes them.
 */
using System.Xml;

namespace Playhouse.Core;

/// <summary>Tells Android what an app is and what it may do.</summary>
public sealed class AndroidManifest : AndroidXmlDocument
{
    private readonly XmlNode _manifest;

    public AndroidManifest(string path) : base(path) =>
        _manifest = SelectSingleNode("/manifest")
            ?? throw new InvalidDataException($"{path} is no manifest: it begins with <{DocumentElement?.Name}>");

    public void WritePermissionToManifest(string permissionName)
    {
        if (TryGetPermission(permissionName, out _) != null)
        {
            Log.Warn($"******* In AndroidManifest already contains this permission: {permissionName}");
            return;
        }
        var permission = CreateElement("uses-permission");
        permission.Attributes.Append(CreateAndroidAttribute("name", permissionName));
        _manifest.AppendChild(permission);
    }

    public void DeletePermission(string permissionName)
    {
        if (TryGetPermission(permissionName, out var node) != null)
            _manifest.RemoveChild(node!);
        else
            Log.Warn($"******* Permission {permissionName} not found");
    }

    /// <summary>The first attribute with this value, whatever element it stands on.</summary>
    /// <param name="node">That element.</param>
    public XmlAttribute? TryGetPermission(string permissionName, out XmlNode? node)
    {
        // Searches direct children of the root only, not what lies deeper. DeletePermission relies
        // on that, because RemoveChild throws for a node with another parent.
        foreach (var element in _manifest.ChildNodes.OfType<XmlElement>())
            foreach (XmlAttribute attribute in element.Attributes)
                if (attribute.Value == permissionName)
                {
                    node = element;
                    return attribute;
                }
        node = null;
        return null;
    }

    public XmlAttribute CreateAndroidAttribute(string key, string value)
    {
        // The namespace is what makes this android:name; a plain name attribute would be a
        // different one to Android.
        var attribute = CreateAttribute("android", key, AndroidXmlNamespace);
        attribute.Value = value;
        return attribute;
    }
}
