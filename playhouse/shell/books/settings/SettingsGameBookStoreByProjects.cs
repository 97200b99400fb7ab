/*
 * Turns each id into a book of the language given; without a language, each gives null.
 */
namespace Playhouse.Shell;

/// <summary>Books that the scene has chosen.</summary>
public sealed class SettingsGameBookStoreByProjects : BaseSettingsGameBookStore
{
    internal int[] _projectIds = [];

    protected override BookData?[] GenerateBooks(Language? language) => [.. _projectIds.Select(id => language?.GetGameFromKey(id))];
}
