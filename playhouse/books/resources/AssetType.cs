namespace Playhouse.Books;

/// <summary>What the files with an extension hold.</summary>
internal sealed record AssetType(string extension, AssetsManager.Type type);
