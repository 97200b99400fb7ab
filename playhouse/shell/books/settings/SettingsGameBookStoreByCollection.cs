namespace Playhouse.Shell;

/// <summary>All books that stand together in the catalogue.</summary>
public sealed class SettingsGameBookStoreByCollection : BaseSettingsGameBookStore
{
    internal int _collectionId;

    protected override BookData?[] GenerateBooks(Language? language) => language?.GetCollectionFromKey(_collectionId)?.Books ?? [];
}
