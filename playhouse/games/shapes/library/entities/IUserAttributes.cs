/*
 * Holds attributes whose names GetAttributeIndex doesn't find: XmlSerializer sets them while
 * reading, and writes them after the known ones, by the enumerator's names.
 */
using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Games.Shapes;

/// <summary>Keeps attributes that its class doesn't know.</summary>
public interface IUserAttributes
{
    bool TryGetUserAttribute(string name, [NotNullWhen(true)] out string? value);

    void SetUserAttribute(string name, string value);

    bool RemoveUserAttribute(string name);

    void RemoveAllUserAttributes();

    IEnumerator<string> GetUserAttributeEnumerator();

    int GetUserAttributeCount();
}
