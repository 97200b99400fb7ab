/*
 * Follows a picture from the click on sharing to the answer: a photo is written to a file in the
 * cache, a ShareRequest goes out as a signal, and its Answered callback reports the result and
 * lets the file go. The constructor listens to the signals and to the four events of ColoringShare
 * and records them in lists, so the tests play the part of the device. Files are written in the
 * background, so a test calls FinishFiles before it looks at the outcome.
 */
using Playhouse.Games.ColoringByTask;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class SharingTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _picture;
    private readonly ParentalGatePassing _gate;
    private readonly ColoringShare _share;
    private readonly List<ShareRequest> _requests = [];
    private readonly List<int> _screens = [];
    private readonly List<string> _events = [];

    public SharingTests()
    {
        Layers.Define();
        AppSettings.Set("store-page", "https://example.org");
        Languages.Add("en", "share-text = My picture");
        _host.Root.Add("Camera", new Camera());
        _picture = _host.Root.Add("Picture");
        _gate = _picture.AddSharing(size: (13.6f, 8.4f));
        _share = _picture.Get<ColoringShare>()!;
        _share._shareInvoked.Add(() => _events.Add("invoked"));
        _share._shareCompleted.Add(() => _events.Add("completed"));
        _share._shareSucceeded.Add(() => _events.Add("succeeded"));
        _share._shareFailed.Add(() => _events.Add("failed"));
        Signals.Get<ShareSignal>().AddListener(_requests.Add);
        Signals.Get<ShowScreenSignal>().AddListener(_screens.Add);
        // One frame lets the components start before a test uses them.
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void Only_who_passes_the_gate_can_share(bool passes, int requests)
    {
        _gate.BeginPassing();
        FinishFiles();
        // Beginning to pass the gate shares nothing yet; the signal with the result decides.
        Assert.Empty(_requests);

        Signals.Get<ParentalGatePassedSignal>().Dispatch(passes);
        FinishFiles();
        Assert.Equal(requests, _requests.Count);
    }

    [Theory]
    [InlineData(ShareResult.Shared, "invoked completed succeeded")]
    [InlineData(ShareResult.NotShared, "invoked completed failed")]
    [InlineData(ShareResult.Unknown, "invoked completed")]
    public void The_file_is_there_until_the_answer(ShareResult result, string events)
    {
        _share.OnClickShare();
        // A second click while the first is under way is ignored, which is why a single request is
        // expected below.
        _share.OnClickShare();
        FinishFiles();

        var request = Assert.Single(_requests);
        Assert.Equal("https://example.org", request.Link);
        // The expected name stops after the hour, so a minute that passes during the test does no
        // harm.
        Assert.StartsWith(FormattableString.Invariant($"Picture_{ThisDevice.LocalTime:yy-MM-dd_HH-}"), Path.GetFileName(request.Picture));
        var picture = PictureFile.Read(File.ReadAllBytes(request.Picture));
        // The size of 13.6 by 8.4 units gives 1360 by 840 pixels, 100 to the unit.
        Assert.Equal((1360, 840), (picture.Width, picture.Height));

        // The answer ends the sharing: the file is deleted and a later click counts again. An
        // unknown result is completed but neither succeeded nor failed.
        request.Answered!(result, "Pictures");
        FinishFiles();
        Assert.Equal(events, string.Join(' ', _events));
        Assert.Empty(Cached());

        _share.OnClickShare();
        FinishFiles();
        Assert.Equal(2, _requests.Count);
    }

    [Fact]
    public void A_photo_is_shared_once_since_another_picture_may_come()
    {
        // The creator keeps its photo until it is shared, so this is the one the click uses up.
        // The next call has to take a new one.
        var photo = _picture.Get<ShareScreenShotCreator>()!.GetScreenShotTexture();
        _share.OnClickShare();
        Assert.NotSame(photo, _picture.Get<ShareScreenShotCreator>()!.GetScreenShotTexture());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_meanwhile_leaves_no_file_and_no_request(bool endsApp)
    {
        // Read beforehand, since in one case the host is gone by the time the folder is looked
        // into.
        var cache = Folders.Cache;
        _share.OnClickShare();
        if (endsApp)
        {
            _host.Host.Dispose();
        }
        else
        {
            _picture.Destroy();
            _host.Frame();
            FinishFiles();
        }
        Assert.Empty(_requests);
        Assert.Empty(_events);
        Assert.Empty(Directory.GetFiles(cache));
    }

    [Fact]
    public void An_answer_that_comes_after_the_picture_has_gone_is_not_heard()
    {
        _share.OnClickShare();
        FinishFiles();
        _picture.Destroy();
        _host.Frame();
        FinishFiles();
        Assert.Empty(Cached());

        // The request outlives the picture, so its callback can still be called. It must then do
        // nothing, and "invoked" from before stays the last event.
        _requests[0].Answered!(ShareResult.NotShared, "");
        Assert.Equal(["invoked"], _events);
    }

    [Fact]
    public void A_picture_that_cannot_be_written_is_not_shared_and_the_grown_up_is_told()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Folders.Cache)!);
        // A file in the place of the cache folder makes writing fail there.
        File.WriteAllText(Folders.Cache, "no folder");
        _share.OnClickShare();
        FinishFiles();

        Assert.Empty(_requests);
        Assert.Equal([ScreenIds.PictureNotSaved.ID], _screens);
        // "invoked" is missing, as no request went out, yet listeners still hear that the sharing
        // is over.
        Assert.Equal(["completed", "failed"], _events);
    }

    [Fact]
    public void The_first_size_for_a_shape_of_screen_counts()
    {
        // HD occurs twice, and the entry with 0.5 wins because it comes first. A ratio that is not
        // given is 1, and a shape without an entry gives null.
        var sizes = new ScreenTextureSizeData(new(RatioType.HD, 0.5f), new(RatioType.HD), new(RatioType.VGA));
        Assert.Equal((0.5f, 1), (sizes.GetTextureSizeType(RatioType.HD)!.WidthRatio, sizes.GetTextureSizeType(RatioType.HD)!.HeightRatio));
        Assert.Null(sizes.GetTextureSizeType(RatioType.HD_PLUS));
    }

    private static string[] Cached() => Directory.GetFiles(Folders.Cache);

    /// <summary>
    /// Queues an empty job behind the file work already asked for and runs frames until it is done.
    /// This relies on background jobs finishing in the order in which they were queued.
    /// </summary>
    private void FinishFiles()
    {
        var isDone = false;
        SafeFile.InBackground(() => true).ContinueWith(_ => isDone = true, TaskContinuationOptions.ExecuteSynchronously);
        while (!isDone)
            _host.Frame();
    }
}
