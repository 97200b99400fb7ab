using System.Globalization;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Offers a painted picture to a grown-up, as a file that is gone once the answer is there.</summary>
internal sealed class ColoringShare : Component
{
    private const string PictureDefaultName = "Picture_";
    private const string TargetFormat = ".png";

    internal ShareContentData _shareContentData = null!;
    internal ShareScreenShotCreator _shareScreenShotCreator = null!;
    internal readonly SceneEvent _shareInvoked = new();
    internal readonly SceneEvent _shareCompleted = new();
    internal readonly SceneEvent _shareSucceeded = new();
    internal readonly SceneEvent _shareFailed = new();

    /// <summary>The file that is being shared; empty when there is none.</summary>
    private string _filePath = "";

    protected override void OnDestroy() => DeleteFile();

    public void OnClickShare()
    {
        if (_filePath == "")
            Share().Forget();
    }

    /// <summary>Saves the picture. Returns false when the disk has refused it.</summary>
    public Task<bool> SaveImageToFile(Texture texture)
    {
        var picture = Bitmap.Of(texture);
        var name = PictureDefaultName + ThisDevice.LocalTime.ToString("yy-MM-dd_HH-mm-ss", CultureInfo.InvariantCulture) + TargetFormat;
        var path = _filePath = Path.Combine(Folders.Cache, name);
        return SafeFile.InBackground(() => SafeFile.Write(path, PictureFile.ToPng(picture)));
    }

    public void OnShared(ShareResult result, string target)
    {
        if (IsGone)
            return;
        _shareCompleted.Raise();
        DeleteFile();
        if (result == ShareResult.NotShared)
            _shareFailed.Raise();
        else if (result == ShareResult.Shared)
            _shareSucceeded.Raise();
        Log.Info($"[Share] {result} ({target})");
    }

    private async Task Share()
    {
        var isWritten = await SetupShareScreenShot();
        if (IsGone)
            return;
        if (isWritten)
        {
            ShareContent();
            return;
        }
        ScreenIds.PictureNotSaved.Show();
        OnShared(ShareResult.NotShared, "");
    }

    private Task<bool> SetupShareScreenShot()
    {
        var writing = SaveImageToFile(_shareScreenShotCreator.GetScreenShotTexture());
        // By the next time another picture may hang there.
        _shareScreenShotCreator.DestroyScreenShotTexture();
        return writing;
    }

    private void ShareContent()
    {
        _shareInvoked.Raise();
        new ShareRequest
        {
            Picture = _filePath,
            Text = Languages.Text(_shareContentData.BodyTextTerm),
            Link = _shareContentData.AndroidUrl,
            Answered = OnShared,
        }.Share();
    }

    /// <summary>Deletes the file after everything that is still being done with it.</summary>
    private void DeleteFile()
    {
        if (_filePath == "")
            return;
        var path = _filePath;
        _filePath = "";
        SafeFile.InBackground(() => SafeFile.Delete(path)).Forget();
    }
}
