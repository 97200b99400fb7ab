namespace Playhouse.Shell;

/// <summary>A place on a shelf whose book may be new.</summary>
public sealed class NewContentLegacyItem : NewContentSecondaryItem
{
    /// <summary>Whether any version of the app has shown the book with this id on this device, new or not.</summary>
    public static bool WasEverShown(int id) => NewContentPreferences.WasEverShown(new NewContentData { AssetName = $"{id}" });

    /// <summary>Makes it stand for the book with this id. What is shown stays as it is.</summary>
    public void ReinitializeData(int id, bool isNew)
    {
        (isNewForCurrentVersion, newContentData.AssetName) = (isNew, $"{id}");
        InitializeData();
    }
}
