using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds what lets grown-ups share a picture: the gate before it, the photo, and what is said with it.</summary>
internal static class PictureSharing
{
    /// <param name="picture">Object whose origin is the middle of the picture.</param>
    /// <param name="size">Size of the picture, in units of its object.</param>
    /// <returns>The gate that a button opens first.</returns>
    public static ParentalGatePassing AddSharing(this SceneObject picture, Vector2 size)
    {
        var photographer = picture.Add(new ShareScreenShotCreator
        {
            _picture = picture,
            _min = picture.Add("Lower left", at: size / -2).Transform,
            _max = picture.Add("Upper right", at: size / 2).Transform,
        });
        var share = picture.Add(new ColoringShare
        {
            _shareContentData = new ShareContentData { _bodyTextTerm = "share-text" },
            _shareScreenShotCreator = photographer,
        });
        var gate = picture.Add(new ParentalGatePassing());
        gate._passed.Add(share.OnClickShare);
        return gate;
    }
}
