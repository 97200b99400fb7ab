namespace Playhouse.Shell;

/// <summary>A card of a picture menu that may be new. The store knows it by its object's name.</summary>
public class NewContentSecondaryItem : BaseNewContentItem
{
    protected override void SetAssetName()
    {
        if (newContentData.AssetName == "")
            newContentData.AssetName = SceneObject.Name;
    }
}
