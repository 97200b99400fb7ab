namespace Playhouse.Shell;

/// <summary>An island that may be new. Its badge pops in when it first comes to the front, and is simply there from then on.</summary>
public sealed class NewContentGamePlatform : BaseNewContentItem
{
    /// <summary>Names it in the store, whatever its object is called.</summary>
    internal int _projectId;

    public void Animate()
    {
        if (!view.HasMarker)
            return;
        view.LetShow();
        NewContentPreferences.SetItemAnimationState(newContentData, ThisDevice.AppVersion, true);
    }

    protected override void OnStarted() =>
        view.SetAnimated(NewContentPreferences.GetItemAnimationState(newContentData, ThisDevice.AppVersion));

    protected override void SetAssetName()
    {
        if (newContentData.AssetName == "")
            newContentData.AssetName = $"{_projectId}";
    }
}
